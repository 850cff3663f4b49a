import { POLICY_STATUS_MAPPING, RELATION_TYPE_MAPPING, type SelectOption } from '../constants';
import { type Field, isBlank } from './field';
import { cleanRegistrationNumber } from './registration';

const REFUSED: Record<string, RegExp> = {
  string: /[^A-Za-z ]/g,
  alphaNumeric: /[^A-Za-z0-9 ]/g,
  address: /[^A-Za-z0-9 \-./#&,]/g,
  email: /[^A-Za-z0-9.@_+-]/g,
  number: /[^0-9.]/g,
};

function changeCase(text: string, textTransform?: string) {
  if (textTransform === 'uppercase') return text.toUpperCase();
  return textTransform === 'lowercase' ? text.toLowerCase() : text;
}

function tidySpaces(text: string, allowedSpace: boolean) {
  const keepsLast = allowedSpace && text.length > 1 && text.endsWith(' ');
  return keepsLast ? `${text.trim()} ` : text.trim();
}

/** Judges only a point that was just typed, at the end of the text. */
function tidyPoints(text: string, allowedDecimal: boolean) {
  if (!text.endsWith('.')) return text;
  if (!allowedDecimal) return text.replace(/\./g, '');
  const first = text.indexOf('.');
  return text.slice(0, first + 1) + text.slice(first + 1).replace(/\./g, '');
}

interface CleaningOptions {
  allowedDecimal?: boolean;
  allowedSpace?: boolean;
  /** The text before the edit; only a registration number asks for it. */
  before?: string;
}

/** What remains of a text after an edit of a field of this kind. */
export function inputValidator(
  inputType: string | undefined,
  text: string,
  textTransform?: string,
  { allowedDecimal = true, allowedSpace = true, before }: CleaningOptions = {},
) {
  const cased = changeCase(text, textTransform);
  if (inputType === 'rcNumber') return cleanRegistrationNumber(cased, before);
  const refused = inputType ? REFUSED[inputType] : undefined;
  if (!refused) return cased;
  const kept = cased.replace(refused, '');
  if (inputType === 'number') return tidyPoints(kept, allowedDecimal);
  return inputType === 'email' ? kept : tidySpaces(kept, allowedSpace);
}

// A formatter is slow to make and every draw of an amount needs one; the index is the least number of decimals.
const amounts: Intl.NumberFormat[] = [];

function formatAmount(value: number, leastDecimals: number) {
  amounts[leastDecimals] ??= new Intl.NumberFormat('en-IN', {
    minimumFractionDigits: leastDecimals,
    maximumFractionDigits: 2,
  });
  return amounts[leastDecimals].format(value);
}

/** An amount as it is shown ("display", with Indian digit grouping) or stored (any other mode, without commas). */
export function inputFormatter<Value>(
  { displayFormatType, value }: { displayFormatType?: string; value: Value },
  mode: string,
): Value | string {
  if (isBlank(value) || displayFormatType !== 'LOCAL_NUMBER') return value;
  if (mode !== 'display') return typeof value === 'string' ? value.replace(/,/g, '') : value;
  const decimals = typeof value === 'string' ? (value.split('.')[1]?.length ?? 0) : 0;
  const shown = formatAmount(Number(value) || 0, Math.min(decimals, 2));
  return typeof value === 'string' && value.endsWith('.') ? `${shown}.` : shown;
}

/** The value in the type in which it is stored. */
export const intrinsicValueFormatter = ({ inputType, value }: Pick<Field, 'inputType' | 'value'>) =>
  inputType === 'number' ? Number(value) || 0 : value;

/** The server stores the quarterly frequency as "Quaterly". */
export function frequencyMapping(text: string | null | undefined) {
  if (!text) return '';
  return text.toLowerCase() === 'quaterly' ? 'Quarterly' : text;
}

function genderMapping(text: string) {
  const code = text.toUpperCase();
  if (code === 'M' || code === 'MALE') return 'Male';
  return code === 'F' || code === 'FEMALE' ? 'Female' : text;
}

const TEXT_MAPPERS: Record<string, (text: string) => string> = {
  GENDER_MAPPING: genderMapping,
  POLICY_STATUS_MAPPING: (text) => POLICY_STATUS_MAPPING[text] ?? text,
  RELATION_MAPPING: (text) => RELATION_TYPE_MAPPING[text] ?? text,
  PAYMENT_FREQUENCY: frequencyMapping,
};

/** What a select field shows for its stored value. */
export function selectMapper({
  selectValueMapperType = '',
  value,
  validations,
}: Pick<Field, 'selectValueMapperType' | 'value' | 'validations'>) {
  const mapText = TEXT_MAPPERS[selectValueMapperType];
  if (mapText) return typeof value === 'string' ? mapText(value) : '';
  if (selectValueMapperType === 'LABEL_SELECTOR') {
    return validations?.option?.find((option) => option.value === value)?.label ?? value;
  }
  return value || '';
}

const numbered = (number: number, suffix?: string) => {
  if (!suffix) return String(number);
  return `${number} ${suffix}${number > 1 ? 's' : ''}`;
};

export function getOptionsUsingNumberRange({
  minNumber,
  maxNumber,
  labelSuffix,
  valueSuffix,
}: {
  minNumber: number;
  maxNumber: number;
  labelSuffix?: string;
  valueSuffix?: string;
}): SelectOption[] {
  return Array.from({ length: Math.max(maxNumber - minNumber + 1, 0) }, (_, index) => ({
    label: numbered(minNumber + index, labelSuffix),
    value: numbered(minNumber + index, valueSuffix),
  }));
}

export const getVehicleDisplayName = ({ make, model }: { make?: string | null; model?: string | null }) =>
  `${make ? `${make} ` : ''}${model || ''}`;
