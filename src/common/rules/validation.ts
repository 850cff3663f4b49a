import { BANNED_EMAIL_DOMAINS, BANNED_EMAIL_USERNAMES } from '../constants';
import { parseDate } from './dates';
import { type Field, isBlank, type Validations } from './field';
import { selectMapper } from './formatting';
import { registrationNumberValidator } from './registration';

export type ValidationErrorType =
  | 'empty'
  | 'invalid'
  | 'invalidOption'
  | 'invalidLengthMin'
  | 'invalidLengthMax'
  | 'isNotNullish'
  | 'minDate'
  | 'maxDate'
  | 'exactValue'
  | 'minNumber'
  | 'maxNumber'
  | 'websiteFullName';

type Message = (label: string, limits: Validations) => string;

const MESSAGES: Partial<Record<ValidationErrorType, Message>> = {
  empty: (label) => `${label} is required`,
  invalidOption: (label) => `Select a valid ${label} from the dropdown`,
  invalidLengthMin: (label, { minLength }) => `${label} must have minimum ${minLength} characters`,
  invalidLengthMax: (label, { maxLength }) => `${label} must have maximum ${maxLength} characters`,
  isNotNullish: (label) => `Kindly select the ${label}`,
  minDate: (_, { minDate }) => `Kindly choose the date above or equal to ${minDate}`,
  maxDate: (_, { maxDate }) => `Kindly choose the date lower or equal to ${maxDate}`,
  exactValue: (_, { exactValue }) => `Kindly enter the value ${exactValue}`,
  minNumber: (label, { minNumber }) => `Minimum ${label} allowed is ${minNumber}`,
  maxNumber: (label, { maxNumber }) => `Maximum ${label} allowed is ${maxNumber}`,
  websiteFullName: (label) => `Enter ${label}`,
};

export const constructErrorMessage = ({
  errorType,
  errorLabel,
  validations = {},
}: {
  errorType: ValidationErrorType;
  errorLabel: string;
  validations?: Validations;
}) => MESSAGES[errorType]?.(errorLabel, validations) ?? `Enter a valid ${errorLabel}`;

export const checkFieldNotBlank = (value: unknown) => !isBlank(value);

export const checkAllFieldsNotBlank = (values: unknown[]) => values.every(checkFieldNotBlank);

/** Refuses throw-away mail services, and mailbox names that belong to nobody. */
export function emailValidator(text: string | null | undefined) {
  const [user = '', domain, ...more] = (text ?? '').toLowerCase().split('@');
  if (domain === undefined || more.length > 0) return false;
  return !BANNED_EMAIL_DOMAINS.includes(domain.split('.')[0]!) && !BANNED_EMAIL_USERNAMES.includes(user);
}

const ATOM = '[^<>()[\\].,;:\\s@"]';
const EMAIL = new RegExp(`^(${ATOM}+(\\.${ATOM}+)*|".+")@(${ATOM}+\\.)+${ATOM}{2,}$`);

const matches = (pattern: RegExp) => (value: string | number) => typeof value === 'string' && pattern.test(value);
const isEmail = matches(EMAIL);

function isFullName(text: string) {
  const [first = '', ...others] = text.split(' ');
  const rest = others.join(' ');
  return first.length >= 3 && first.length <= 30 && rest.length >= 1 && rest.length <= 30;
}

// Any text is valid in these fields: the user may type a value that isn't in the list.
const FREE_TEXT_OPTIONS = ['planName', 'policyTerm', 'paymentTerm'];

type Rule = (value: string | number, field: Field, limits: Validations) => ValidationErrorType | false;

const invalidUnless =
  (passes: (value: string | number) => boolean): Rule =>
  (value) =>
    !passes(value) && 'invalid';

const checkNumber: Rule = (value, _, { minNumber, maxNumber }) => {
  if (maxNumber && Number(value) > maxNumber) return 'maxNumber';
  return !!minNumber && Number(value) < minNumber && 'minNumber';
};

/** "Other" only opens the box in which the value is typed. */
const checkChip: Rule = (value, field, limits) => (value === 'Other' ? 'empty' : checkNumber(value, field, limits));

const checkDate: Rule = (value, _, { minDate, maxDate }) => {
  const date = parseDate(String(value));
  const [earliest, latest] = [parseDate(minDate), parseDate(maxDate)];
  if (!date) return 'invalid';
  if (latest && date > latest) return 'maxDate';
  return !!earliest && date < earliest && 'minDate';
};

const checkOption: Rule = (value, field, { option = [] }) => {
  if (!value) return option.some((choice) => choice.value === value) ? false : 'empty';
  // Stored codes such as "SPOU" stand for the option that the field shows for them.
  const shown = selectMapper(field);
  const isListed = option.some((choice) => choice.value === value || choice.label === shown);
  return !isListed && !FREE_TEXT_OPTIONS.includes(field.name) && 'invalidOption';
};

const RULES: Record<string, Rule> = {
  mobileNumber: invalidUnless(matches(/^([6-9][0-9]{9})+$/)),
  email: invalidUnless((value) => isEmail(value) && emailValidator(String(value))),
  pincode: invalidUnless(matches(/^([0-9]{6})+$/)),
  panNumber: invalidUnless(matches(/^[A-Za-z]{5}[0-9]{4}[A-Za-z]$/)),
  fullName: invalidUnless((value) => isFullName(String(value))),
  rcNumber: invalidUnless((value) => registrationNumberValidator(String(value).replace(/ /g, ''))),
  registrationNumber: invalidUnless((value) => registrationNumberValidator(String(value))),
  date: checkDate,
  option: checkOption,
  number: checkNumber,
  select: checkChip,
  boolean: (value, _, { isNotNullish }) => !value && !!isNotNullish && 'isNotNullish',
};

function findError(field: Field, allowBlank: boolean): ValidationErrorType | false {
  const { value, valueType = '', validations } = field;
  const limits = validations ?? {};
  if (isBlank(value)) return !limits.isNotMandatory && !allowBlank && 'empty';
  if (typeof value !== 'string' && typeof value !== 'number') return false;
  if (limits.exactValue) return value !== limits.exactValue && 'exactValue';
  if (typeof value === 'string') {
    if (limits.minLength && value.length < limits.minLength) return 'invalidLengthMin';
    if (limits.maxLength && value.length > limits.maxLength) return 'invalidLengthMax';
  }
  return RULES[valueType]?.(value, field, limits) ?? false;
}

/** Checks one field; `allowBlank` lets a blank value pass whatever the field says. */
export function onSubmitValidateUtil(field: Field, allowBlank = false) {
  const errorType = findError(field, allowBlank);
  return { isValid: !errorType, errorMessage: errorType ? constructErrorMessage({ ...field, errorType }) : '' };
}

/** The messages of the fields that failed, by `errorKeyName` or `name`; empty when the form is valid. */
export function checkFieldsError(fields: Field[], allowBlank = false) {
  const errors: Record<string, string> = {};
  for (const field of fields) {
    const { isValid, errorMessage } = onSubmitValidateUtil(field, allowBlank);
    if (!isValid) errors[field.errorKeyName ?? field.name] = errorMessage;
  }
  return errors;
}

/** The fields of a question list, with each section replaced by the fields inside it. */
export const questionMapper = <Question extends { children?: Question[] }>(questions: Question[]): Question[] =>
  questions.flatMap((question) => (question.children ? questionMapper(question.children) : [question]));
