import { showDate } from './dates';
import type { Row } from './types';

const AMOUNT =
  /(^|_)(amount|price|prices|total|subtotal|qty|quantity|stock|cost|fee|balance|nominal|discount|saldo|paid|unpaid|debt|point|points|converter|rate|value|sales|profit|comm?ission)(_|$)/;
const DATE = /(^|_)(date|birthday|created_time|modified_time|created_at|updated_at|time)(_|$)/;

/** "," between thousands, "." before decimals, as the app writes its own sums. */
export const showNumber = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number)
    ? number.toLocaleString('en-US', { maximumFractionDigits: 2 })
    : String(value);
};

/**
 * Adds the texts that the service makes for display, such as `ftotal_amount` beside `total_amount`.
 * What a row brings itself stays.
 */
export function withTexts(row: Row, language = 'en'): Row {
  const shown: Row = {};
  for (const [name, value] of Object.entries(row)) {
    shown[name] = Array.isArray(value)
      ? value.map((part) => (isPlain(part) ? withTexts(part, language) : part))
      : value;
    if (value === null || value === '' || name.endsWith('_id') || name.startsWith('is_')) continue;
    const text = `f${name}`;
    if (text in row) continue;
    if (typeof value === 'number' && AMOUNT.test(name)) shown[text] = showNumber(value);
    else if (typeof value === 'string' && DATE.test(name) && /^\d{4}-\d\d-\d\d/.test(value))
      shown[text] = showDate(value, language);
  }
  return shown;
}

const isPlain = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
