import type { PolicyQuestion } from './question';

export const section = (title: string, children: PolicyQuestion[]): PolicyQuestion => ({
  componentType: 'Sectional',
  name: title,
  label: title,
  errorLabel: '',
  valueType: 'option',
  validations: {},
  children,
});
