import { useNavigation } from '@react-navigation/native';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { action, type PaidPolicyInfo, type PolicyChange, useAppDispatch, useAppSelector } from '@/store';

type Step = 'SelectInsuranceSum' | 'SelectInsurancePremium' | 'SelectInsurancePolicy' | 'SelectInsuranceVehicle';

/** The answers of the earlier steps, and the way on, which puts an answer into the wizard and the policy's form. */
export function useStep() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useOwnPolicyDraft();
  const info = useAppSelector(({ postPaymentInsState }) => postPaymentInsState.catInfo);

  const moveOn = (answer: PaidPolicyInfo, next: Step | 'PostPayment', change?: PolicyChange) => {
    dispatch(action.postPaymentInsAction.setCatInfo({ ...info, ...answer }));
    // The last step is a form with the questions that are still open.
    if (next === 'PostPayment') navigation.navigate(next, { step: 3, familyMemberId: null });
    else navigation.navigate(next);
    if (change) dispatch(action.addPolicyAction.savePolicyDetailsChange(change));
  };
  return { kind: info.mainCat, isMotor: info.mainCat === 'Motor', moveOn };
}
