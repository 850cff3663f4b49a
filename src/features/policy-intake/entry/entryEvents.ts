import { sameId } from '@/common/ids';
import type { PolicyQuestion } from '@/forms/questions/question';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';

/** Logs an event. During the sign-up its name says so. */
export const logEntry = (event: string, attributes: Record<string, unknown>) =>
  callTrackEvent(`${store.getState().authState.onboarding ? 'Onboarding_' : ''}${event}`, attributes);

/** Logs the answers so far. */
export function logDetails(questions: PolicyQuestion[]) {
  const { policyDetails: policy, insurerResponseList } = store.getState().addPolicyState;
  const { category, motor, sumInsured } = policy;
  const holder = policy.insuredDetails?.[0];
  const attributes: Record<string, unknown> = {
    Insurer_name: insurerResponseList.find(({ id }) => sameId(id, policy.insurerId))?.name ?? '',
    Policyholder_name: holder?.name ?? '',
    Policy_number: policy.policyNumber ?? '',
    Policy_status: policy.status ?? '',
    Policyholder_DOB: holder?.dob ?? '',
    Policy_term: policy.policyTerm ?? '',
    Policy_SI: sumInsured ?? '',
    Policy_plan_name: policy.planName ?? '',
    Policy_start_date: policy.startDate ?? '',
    Policy_premium_amount: policy.premium ?? '',
    Policy_payment_term: policy.paymentTerm ?? '',
    ...(category === 'Life' && { Policy_SA: sumInsured }),
    ...(category === 'Motor' && {
      Policy_IDV: motor?.insuredDeclaredValue,
      Policy_vehicle_no: motor?.registrationNumber,
    }),
  };
  for (const { eventKey, errorLabel, value } of questions) attributes[eventKey ?? errorLabel] = value;
  logEntry('Manual_details_submitted', attributes);
}
