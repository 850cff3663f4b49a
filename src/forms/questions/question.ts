import type { Field, Validations } from '@/common/rules/field';

export interface PolicyQuestion extends Field {
  label: string;
  valueType: string;
  /** Which input draws it. "Sectional" marks a section, which holds further questions as `children`. */
  componentType: string;
  validations: Validations;
  /** The caption above the newer inputs. */
  fieldName?: string;

  // Where in the policy's form record the value lands; at its top level without any of these.
  nestedObject?: string;
  nestedArray?: string;
  arrayItemIndex?: number;

  readonly?: boolean;
  /** Checked like the others, never drawn. */
  noDisplay?: boolean;
  hasSearch?: boolean;
  /** Loads the options, which then come with the next question list. */
  asyncCall?: () => Promise<unknown>;
  /** A change of it makes the newer select input load again. */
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
  /** Under which name the value is reported when the form is sent. */
  eventKey?: string;

  children?: PolicyQuestion[];
  alwaysOpenSection?: boolean;
  sectionHasDeletable?: boolean;
  sectionDeleteType?: string;
}
