/*
 * Adds display text beside a row's raw values. withTexts copies the row, uses the field name to
 * find amounts and dates, and hands their values to showNumber or showDate; rows nested in arrays
 * go through the same steps by recursion.
 */
import { showDate } from './dates';
import type { Row } from './types';

/**
 * A word matches only between underscores or at the ends of a name, so `total_amount` matches and
 * `discounted` does not.
 */
const AMOUNT =
  /(^|_)(amount|price|prices|total|subtotal|qty|quantity|stock|cost|fee|balance|nominal|discount|saldo|paid|unpaid|debt|point|points|converter|rate|value|sales|profit|comm?ission)(_|$)/;
const DATE = /(^|_)(date|birthday|created_time|modified_time|created_at|updated_at|time)(_|$)/;

/** Formats as "1,234.5", the same way the app formats its own totals. */
export const showNumber = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number)
    ? number.toLocaleString('en-US', { maximumFractionDigits: 2 })
    : String(value);
};

/** Adds the formatted fields, such as `ftotal_amount` for `total_amount`, unless the row already has them. */
export function withTexts(row: Row, language: string): Row {
  const shown: Row = {};
  for (const [name, value] of Object.entries(row)) {
    shown[name] = Array.isArray(value)
      ? value.map((part) => (isPlain(part) ? withTexts(part, language) : part))
      : value;
    // Ids and `is_` flags get no text even if the name also holds a matching word, as in
    // `total_id`.
    if (value === null || value === '' || name.endsWith('_id') || name.startsWith('is_')) continue;
    const text = `f${name}`;
    if (text in row) continue;
    // Only real numbers qualify: 1234.5 in `price` gives `fprice` "1,234.5", while the string
    // "1234.5" gets no text.
    if (typeof value === 'number' && AMOUNT.test(name)) shown[text] = showNumber(value);
    else if (typeof value === 'string' && DATE.test(name) && /^\d{4}-\d\d-\d\d/.test(value))
      shown[text] = showDate(value, language);
  }
  return shown;
}

const isPlain = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
