import { useState } from 'react';
import type { AmountQuestion } from '@/common/riskQuestions';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { MoneyInput } from '@/forms/MoneyInput';
import { typedAmounts } from '../answers';
import type { Section } from '../chrome/Sections';
import { StepPage } from '../chrome/StepPage';

export interface AmountRules extends AmountQuestion {
  section: Section;
  title: string;
  /** In place of the label, where the user is asked for "your" income. */
  request?: string;
  digits: number;
}

type AmountPageProps = AmountRules & { name: string; onAccept: (rupees: number) => void };

/** Asks for an amount in rupees. */
export function AmountPage({ name, label, request = label, min, max, digits, onAccept, ...page }: AmountPageProps) {
  const [amount, setAmount] = useState(() => typedAmounts().get(name) ?? '');
  const [error, setError] = useState('');

  const change = (value: string) => {
    setAmount(value);
    typedAmounts().set(name, value);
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
    <StepPage {...page} isTyped error={error} onCloseError={() => setError('')} onNext={goOn}>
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
