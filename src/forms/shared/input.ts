import type { Validations } from '@/common/rules/field';

export interface InputChange<Value = string> {
  name: string;
  value: Value;
}

/** The properties of every input. The form holds the value and checks it. */
export interface InputProps<Value = string | number | null> {
  name?: string;
  value?: Value;
  label?: string;
  onChange?: (change: InputChange) => void;
  hasError?: boolean;
  message?: string;
  /** Can't be edited, and reads as plain text. */
  disabled?: boolean;
  /** Can't be edited, but looks the same. */
  readonly?: boolean;
  validations?: Validations;
}
