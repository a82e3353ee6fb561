import { readNumber } from './values';

type MoneyOptions = { unit?: string; separator?: string; delimiter?: string; precision?: number };

/** 1234.5 becomes "1,234.5", and with the unit "Rp" "Rp 1,234.5". */
export function toMoney(amount: unknown = '0', precision = 2, unit?: string, options: MoneyOptions = {}) {
  const { separator = '.', delimiter = ',' } = options;
  const digits = options.precision ?? precision;
  const prefix = options.unit ?? (unit ? `${unit} ` : '');
  const value = readNumber(amount);
  const [whole = '0', decimals = ''] = Math.abs(roundMoney(value, digits)).toFixed(digits).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  const rest = decimals.replace(/0+$/, '');
  const shown = rest ? `${grouped}${separator}${rest}` : grouped;
  return `${prefix}${value < 0 && /[1-9]/.test(shown) ? '-' : ''}${shown}`;
}

/** Rounds half a cent up, as on paper: 0.5 × 4.35 is 2.175 there, but 2.1749999999999998 in floating point. */
export function roundMoney(amount: number, places = 2) {
  const factor = 10 ** places;
  const scaled = Number((Math.abs(amount) * factor).toPrecision(15));
  return (Math.sign(amount) * Math.round(scaled)) / factor;
}

/** Records don't store their discount type. An amount below 1 next to a percentage is a leftover. */
export function isAmountDiscount(discount: { discount_amount?: unknown; discount_percent?: unknown }) {
  const amount = readNumber(discount.discount_amount);
  return amount >= 1 || (amount > 0 && !readNumber(discount.discount_percent));
}

/** Groups the digits of a text from its end: "100000" becomes "100.000", with a tail "2500,00" becomes "2.500,00". */
export function parseSeparator(text: string, size: number, separator: string, hasTail = false) {
  const head = text.length % size;
  const groups = text.slice(head).match(new RegExp(`.{1,${size}}`, 'g')) ?? [];
  return groups.reduce(
    (made, group, index) => {
      const isTail = hasTail && index === groups.length - 1;
      return made && !isTail ? made + separator + group : made + group;
    },
    text.slice(0, head),
  );
}
