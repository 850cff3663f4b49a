import { useState } from 'react';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { MoneyInput } from '@/forms/MoneyInput';
import type { Section } from '../chrome/Sections';
import { type Explanation, StepPage } from '../chrome/StepPage';

export interface AmountRules {
  section: Section;
  title: string;
  /** In the messages; the first one asks for "your" income. */
  label: string;
  request?: string;
  min?: number;
  max: number;
  digits: number;
  explanation: Explanation;
}

type AmountPageProps = AmountRules & { name: string; onAccept: (rupees: number) => void };

/** Asks for an amount in rupees. */
export function AmountPage({ name, label, request = label, min, max, digits, onAccept, ...page }: AmountPageProps) {
  const [amount, setAmount] = useState('');
  const [error, setError] = useState('');

  const change = (value: string) => {
    setAmount(value);
    setError('');
  };

  const goOn = () => {
    if (!amount) return setError(`Please provide ${request} to continue`);
    const { errorMessage } = onSubmitValidateUtil({
      name,
      value: amount,
      errorLabel: label,
      valueType: 'number',
      validations: { minNumber: min, maxNumber: max },
    });
    if (errorMessage) setError(errorMessage);
    else onAccept(Number(amount));
  };

  return (
    <StepPage {...page} error={error} onCloseError={() => setError('')} onNext={goOn}>
      <MoneyInput
        name={name}
        label=""
        value={amount}
        validations={{ maxLength: digits }}
        onChange={({ value }) => change(value)}
      />
    </StepPage>
  );
}
