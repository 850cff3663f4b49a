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
  if (!allowedSpace) return text.replace(/ /g, '');
  const keepsLast = text.length > 1 && text.endsWith(' ');
  return keepsLast ? `${text.trim()} ` : text.trim();
}

/**
 * Keeps at most one point, and only behind a digit: not the point of "Rs. 12,000". A whole number ends at its point.
 */
function tidyPoints(text: string, allowedDecimal: boolean, before: string) {
  const [whole = '', ...decimals] = text.replace(/^\.+/, '').split('.');
  if (decimals.length === 0) return whole;
  if (allowedDecimal) return `${whole}.${decimals.join('')}`;
  // A point typed into the middle of a whole number must not remove the digits behind it.
  return whole + decimals.join('') === before ? before : whole;
}

const COUNTRY_CODE = /^(0|(00)?91)(?=[6-9]\d{9}$)/;

/** Cuts a text that is too long. In a full box, a typed letter is refused, or it would push out the last one. */
function cut(text: string, maxLength: number | undefined, before: string) {
  if (!maxLength || text.length <= maxLength) return text;
  const short = text.replace(COUNTRY_CODE, '');
  const isKeyInFullBox = before.length === maxLength && short.length === maxLength + 1;
  return isKeyInFullBox ? before : short.slice(0, maxLength);
}

interface CleaningOptions {
  allowedDecimal?: boolean;
  allowedSpace?: boolean;
  /** Counts only the characters that are allowed. */
  maxLength?: number;
  /** The text before the edit. It is kept if the typed character isn't allowed. */
  before?: string;
}

/** Cleans the text of a field after an edit. The kind of field decides which characters are allowed. */
export function inputValidator(
  inputType: string | undefined,
  text: string,
  textTransform?: string,
  { allowedDecimal = true, allowedSpace = true, maxLength, before = '' }: CleaningOptions = {},
) {
  const cased = changeCase(text, textTransform);
  if (inputType === 'rcNumber') return cleanRegistrationNumber(cased, before);
  const refused = inputType ? REFUSED[inputType] : undefined;
  // Mail programs copy "Asha Rao <asha@mail.example>", browsers "mailto:asha@mail.example".
  const bare = inputType === 'email' ? (/<(.+@.+)>/.exec(cased)?.[1] ?? cased.replace(/^\s*mailto:/i, '')) : cased;
  // Line breaks in a pasted address become blanks.
  let kept = refused ? bare.replace(/\s/g, ' ').replace(refused, '') : bare;
  if (inputType === 'number') kept = tidyPoints(kept, allowedDecimal, before);
  else if (refused && inputType !== 'email') kept = tidySpaces(kept, allowedSpace);
  return cut(kept, maxLength, before);
}

// Kept, because a formatter is slow to make. The index is the least number of decimals.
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

const BYTE_UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** The size of a file as it is shown: 1536 gives "1.5 KB". */
export function formatBytes(bytes: number) {
  if (!(bytes > 0)) return '0 Bytes';
  const unit = Math.min(Math.floor(Math.log(bytes) / Math.log(1024)), BYTE_UNITS.length - 1);
  return `${Number((bytes / 1024 ** unit).toFixed(2))} ${BYTE_UNITS[unit]}`;
}
