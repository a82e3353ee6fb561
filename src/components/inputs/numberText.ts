type NumberFormat = {
  places: number;
  /** A separator before exactly three digits groups thousands: "25.000" and "25,000" are the same price. */
  isMoney: boolean;
};

/** The most digits that a double holds exactly. */
const MAX_WHOLE_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const countDecimals = (text: string) => text.split('.')[1]?.length ?? 0;

export const groupThousands = (plain: string) =>
  plain.replace(/^\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

/** `decimals` is undefined without a separator, and empty right after one was typed. */
function join(whole: string, decimals: string | undefined, places: number) {
  const digits = whole.slice(0, MAX_WHOLE_DIGITS);
  return decimals === undefined ? digits : `${digits || '0'}.${decimals.slice(0, places)}`;
}

const stripZeros = (plain: string) => plain.replace(/^0+(?=\d)/, '');

/** Diffs two texts into the inserted part and the unchanged head and tail. */
export function findEdit(before: string, after: string) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let kept = 0;
  while (start + kept < shorter && before.at(-1 - kept) === after.at(-1 - kept)) kept++;
  const end = after.length - kept;
  return { head: after.slice(0, start), inserted: after.slice(start, end), tail: after.slice(end) };
}

/** Whether an edit can have come from one key. A separator that replaces another one was pasted. */
export function isKeystroke(before: string, after: string) {
  const { inserted } = findEdit(before, after);
  return /^\d?$/.test(inserted) || (inserted.length === 1 && after.length === before.length + 1);
}

/** The ungrouped number after one keystroke. Existing commas are grouping; a typed one is a decimal point. */
export function readKeystroke(before: string, after: string, { places, isMoney }: NumberFormat) {
  const { head, inserted, tail } = findEdit(before, after);
  const [whole = '', ...rest] = `${head}${inserted.replace(',', '.')}${tail}`
    .replace(/[^\d.]/g, '')
    .split('.');
  const decimals = rest.length > 0 ? rest.join('') : undefined;
  const isGroup = isMoney && !tail && decimals?.length === 3 && Number(whole) > 0;
  // Money keeps two decimals while typing even if it takes none: a third digit turns them into a thousands
  // group.
  const plain = isGroup ? join(whole + decimals, undefined, 0) : join(whole, decimals, isMoney ? 2 : places);
  // Keep leading zeros after a deletion, so that the first digit can be replaced.
  return inserted ? stripZeros(plain) : plain;
}

/** The ungrouped number in a pasted text, written the Indonesian or the English way. */
export function readPasted(text: string, { places, isMoney }: NumberFormat) {
  const number = /^[.,]?\d+$/.exec(text)?.[0] ?? /\d(.*\d)?/s.exec(text)?.[0] ?? '';
  const [, head = '', separator, tail = ''] = /^(.*)([.,])(.*)$/s.exec(number) ?? [];
  const [whole, decimals] = [digitsOf(head), digitsOf(tail)];
  const isMixed = head.includes(separator === '.' ? ',' : '.');
  const looksGrouped = decimals.length >= 3 && Number(whole) > 0;
  const isGroup = separator === ',' ? looksGrouped : looksGrouped && isMoney && decimals.length === 3;
  const isWhole = !separator || head.includes(separator) || (isGroup && !isMixed);
  return stripZeros(isWhole ? join(digitsOf(number), undefined, 0) : join(whole, decimals, places));
}
