import type { Field, Validations } from '@/common/rules/field';

export interface PolicyQuestion extends Field {
  label: string;
  valueType: string;
  /** The input that draws the question. "Sectional" marks a section, with further questions as `children`. */
  componentType: string;
  validations: Validations;
  /** The caption above the newer inputs. */
  fieldName?: string;

  // The place of the value in the form record. By default that is the top level.
  nestedObject?: string;
  nestedArray?: string;
  arrayItemIndex?: number;

  readonly?: boolean;
  /** Checked like all others, but never drawn. */
  noDisplay?: boolean;
  hasSearch?: boolean;
  /** Loads the options, which then come with the next question list. */
  asyncCall?: () => Promise<unknown>;
  /** When it changes, the newer select input loads its options again. */
  asyncDepedent?: unknown;
  multiSelect?: boolean;
  insuredMemberDetailsList?: { insuredMemberDetailsList?: unknown[] };
  addPressType?: string;
  /** Keeps the input at its own size instead of filling the row. */
  inputV2?: boolean;
  prefixIconType?: string;
  noDropDownArrow?: boolean;
  autoFocus?: boolean;
  blurOnSubmit?: boolean;
  rcInputVariant?: string;
  /** The name of the value in the events of the form. */
  eventKey?: string;

  children?: PolicyQuestion[];
  alwaysOpenSection?: boolean;
  sectionHasDeletable?: boolean;
  sectionDeleteType?: string;
}
