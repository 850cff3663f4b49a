import { useState } from 'react';
import { AnswerBox } from './AnswerBox';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

/** For how many years the policy runs. */
export function SelectInsurancePolicy() {
  const { isMotor, moveOn } = useStep();
  const [policyTerm, setPolicyTerm] = useState('');
  const unit = Number(policyTerm) > 1 ? 'Years' : 'Year';

  const next = () =>
    moveOn({ policyTerm }, isMotor ? 'SelectInsuranceVehicle' : 'PostPayment', {
      data: { policyTerm: `${Number(policyTerm)} ${unit}` },
    });

  return (
    <StepPage title="Policy Term" isReady={Number(policyTerm) > 0} onNext={next}>
      <AnswerBox
        label="Policy Term"
        value={policyTerm}
        placeholder="0"
        keyboardType="numeric"
        unit={unit}
        onChange={(text) => setPolicyTerm(text.replace(/\D/g, '').slice(0, 2))}
      />
    </StepPage>
  );
}
