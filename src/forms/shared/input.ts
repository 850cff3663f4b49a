import type { Validations } from '@/common/rules/field';

export interface InputChange<Value = string> {
  name: string;
  value: Value;
}

/** What every input of the forms takes. Its owner holds the value and judges it. */
export interface InputProps<Value = string | number | null> {
  name?: string;
  value?: Value;
  label?: string;
  onChange?: (change: InputChange) => void;
  hasError?: boolean;
  message?: string;
  /** Can't be edited, and reads as plain text. */
  disabled?: boolean;
  /** Can't be edited, and looks as ever. */
  readonly?: boolean;
  validations?: Validations;
}
