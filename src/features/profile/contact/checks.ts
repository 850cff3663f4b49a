import { onSubmitValidateUtil } from '@/common/rules/validation';

export type ContactKind = 'phone' | 'email';

const isEmail = (value: string) =>
  onSubmitValidateUtil({ name: 'email', errorLabel: '', value, valueType: 'email' }).isValid;

/** What is wrong with a second number or address, if anything. */
export const contactErrors: Record<ContactKind, (text: string, primary: string | undefined) => string | undefined> = {
  phone(text, primary) {
    if (!/^\d{10}$/.test(text)) return 'Oops! Enter the correct phone number';
    return text === primary ? 'Cannot be same as primary number!' : undefined;
  },
  email(text, primary) {
    if (!isEmail(text)) return 'Oops! Enter the correct email address';
    return text.toLowerCase() === primary?.toLowerCase() ? 'Cannot be same as primary email!' : undefined;
  },
};
