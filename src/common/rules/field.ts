import type { SelectOption } from '../constants';

/** 0 and false are values like any other. */
export const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** The limits of a field. One that is absent, 0 or empty is not applied. */
export interface Validations {
  isNotMandatory?: boolean;
  isNotNullish?: boolean;
  exactValue?: string | number;
  minLength?: number;
  maxLength?: number;
  minNumber?: number;
  maxNumber?: number;
  /** "DD/MM/YYYY", as is `maxDate`. */
  minDate?: string;
  maxDate?: string;
  option?: SelectOption<string | number>[];
  textTransform?: string;
  allowedDecimal?: boolean;
  allowedSpace?: boolean;
}

/** The properties of a form's field that the rules need. */
export interface Field {
  name: string;
  errorKeyName?: string;
  value?: unknown;
  valueType?: string;
  inputType?: string;
  errorLabel: string;
  validations?: Validations;
  selectValueMapperType?: string;
  displayFormatType?: string;
}
