import { toMoney } from '@/utils/money';

/** What a field accepts; the names are those of the field's properties. */
export type TypedRules = {
  number?: boolean;
  decimal?: boolean;
  /** Decimal places of a decimal field. */
  prefixDecimal?: number;
  /** Bounds of a number; 0 is none. */
  minNumber?: number;
  maxNumber?: number;
  maxCharacter?: number;
  keyboardType?: string;
  /** An emptied field holds on to its number until another one is typed. */
  keepsNumber?: boolean;
};

export type TypedValue = string | number | null | undefined;

const isNumeric = (rules: TypedRules) => Boolean(rules.number || rules.decimal);

/** The number at the start of a text; 0 where there is none. */
export const readNumber = (value: TypedValue) => Number.parseFloat(String(value)) || 0;

export function clampNumber(value: number, { minNumber, maxNumber }: TypedRules) {
  const lowered = maxNumber && value > maxNumber ? maxNumber : value;
  return minNumber && lowered < minNumber ? minNumber : lowered;
}

/** More digits than these a number can't hold exactly. */
const WHOLE_DIGITS = 15;

/** What was typed into a money field as a plain number text: "1,2345" becomes "12345". */
export function plainAmount(text: string, places = 2) {
  const sign = text.trim().startsWith('-') ? '-' : '';
  // Pasted from an Indonesian text, points stand between the thousands.
  const hasPointGroups = places === 0 ? /^\D*\d{1,3}(\.\d{3})+$/ : /^\D*\d{1,3}(\.\d{3}){2,}$/;
  const grouped = hasPointGroups.test(text) ? text.replaceAll('.', '') : text;
  // Many keyboards offer a comma where we write the point.
  const [whole = '', ...rest] = grouped
    .replace(/,$/, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const digits = whole.replace(/^0+(?=\d)/, '').slice(0, WHOLE_DIGITS);
  const hasPoint = rest.length > 0 && places > 0;
  return sign + (hasPoint ? `${digits || '0'}.${rest.join('').slice(0, places)}` : digits);
}

const groupThousands = (text: string) => {
  const [whole = '', ...decimals] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
};

/** How a field shows the value that its caller gave. */
export function showValue(value: TypedValue, rules: TypedRules) {
  if (value == null || value === '') return '';
  if (!rules.decimal) return String(value);
  return toMoney(value, rules.prefixDecimal ?? 2);
}

/**
 * What becomes of a typed text: the value to report, and the text that stands in the field while it is edited.
 * Nothing where the text is refused.
 */
export function acceptTyped(typed: string | number, rules: TypedRules) {
  const { maxCharacter, decimal, prefixDecimal } = rules;
  const text = String(typed);
  if (maxCharacter != null && text.length > maxCharacter) return undefined;
  if (!isNumeric(rules)) {
    const value = rules.keyboardType === 'numeric' ? text.replace(/\D/g, '') : text;
    return { value, shown: value };
  }
  const plain = decimal && typeof typed === 'string' ? plainAmount(text, prefixDecimal) : text;
  const number = readNumber(plain);
  const value = clampNumber(number, rules);
  // Below the minimum the digits stay while more may follow: 2 is the start of 25.
  if (value < number) return { value, shown: showValue(value, rules) };
  if (decimal) return { value, shown: groupThousands(plain) };
  return { value, shown: text === '' ? '' : String(number) };
}

/** Whether the caller's value is the one that the field has reported. */
export const isSameValue = (a: TypedValue, b: TypedValue, rules: TypedRules) =>
  isNumeric(rules) ? (a ?? '') !== '' && readNumber(a) === readNumber(b) : (a ?? '') === (b ?? '');

/** The number that a minus or plus button leads to. */
export const stepNumber = (value: TypedValue, step: 1 | -1) =>
  step === 1 ? readNumber(value) + 1 : Math.max(0, readNumber(value) - 1);

/** A phone number as it is saved: digits after at most one plus sign. */
export const plainPhone = (text: string) => text.replace(/[^\d+]/g, '').replace(/(?!^)\+/g, '');
