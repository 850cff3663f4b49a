import { useState } from 'react';
import { inputValidator } from '@/common/rules/formatting';
import { ErrorText } from '@/forms/ErrorText';
import { AnswerBox } from './AnswerBox';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

/** Looser than the check of the vehicle forms: papers leave out letters and leading zeros. */
const numbers = [
  /^[a-z]{2}\d{2}[a-hj-np-z]{0,2}\d{1,4}$/i,
  /^[a-z]{2}\d[a-hj-np-z]{0,3}\d{1,4}$/i,
  /^\d{2}BH\d{1,4}[a-hj-np-zA-HJ-NP-Z]{1,2}$/,
  /^new$/i,
];

const rules = { allowedSpace: false, maxLength: 10 };

/** The number of the insured vehicle. A number that looks wrong gets a message, but is accepted. */
export function SelectInsuranceVehicle() {
  const { moveOn } = useStep();
  const [vehicleNum, setVehicleNum] = useState('');
  const looksWrong = vehicleNum !== '' && !numbers.some((form) => form.test(vehicleNum));

  const next = () =>
    moveOn({ vehicleNum }, 'PostPayment', { block: 'motor', data: { registrationNumber: vehicleNum } });

  return (
    <StepPage title="Vehicle number" isReady={vehicleNum !== ''} onNext={next}>
      <AnswerBox
        label="Vehicle number"
        value={vehicleNum}
        placeholder="Enter vehicle no."
        onChange={(text) =>
          setVehicleNum((before) => inputValidator('alphaNumeric', text, undefined, { ...rules, before }))
        }
      />
      {looksWrong && <ErrorText hasError message="Enter correct vehicle number" />}
    </StepPage>
  );
}
