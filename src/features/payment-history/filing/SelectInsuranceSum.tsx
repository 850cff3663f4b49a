import { useState } from 'react';
import { ErrorText } from '@/forms/ErrorText';
import { AmountBox } from './AnswerBox';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

const MOST_IDV = 30_000_000;

/** What the policy pays at most. */
export function SelectInsuranceSum() {
  const { kind, isMotor, moveOn } = useStep();
  const [sum, setSum] = useState('');
  const isTooMuch = isMotor && Number(sum) > MOST_IDV;
  const title = isMotor ? 'IDV' : kind === 'Life' ? 'Sum assured' : 'Sum Insured';

  const next = () =>
    moveOn(
      { sum: Number(sum) },
      'SelectInsurancePremium',
      isMotor ? { block: 'motor', data: { insuredDeclaredValue: sum } } : { data: { sumInsured: sum } },
    );

  return (
    <StepPage title={title} isReady={Number(sum) > 0 && !isTooMuch} onNext={next}>
      <AmountBox label={title} value={sum} onChange={setSum} mostDigits={isMotor ? 8 : 9} />
      {isTooMuch && <ErrorText hasError message="Maximum Insurance Declared Value (IDV) allowed is 3,00,00,000" />}
    </StepPage>
  );
}
