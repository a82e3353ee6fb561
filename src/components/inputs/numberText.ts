type NumberFormat = {
  places: number;
  /** The separators that group thousands if exactly three digits follow: "25.000" is 25,000 in rupiah. */
  groupers: string;
};

type Edit = { deleted: string; inserted: string; tail: string };

/** The most digits that a double holds exactly. */
const MAX_WHOLE_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const countDecimals = (text: string) => text.split('.')[1]?.length ?? 0;

export const groupThousands = (plain: string) =>
  plain.replace(/^\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

/** Removes the grouping. A comma at the end was typed as a decimal one. */
export const ungroup = (text: string) => text.replace(/,(?=\d)/g, '');

const stripZeros = (number: string) => number.replace(/^0+(?=\d)/, '');

const join = (whole: string, separator = '', decimals = '') =>
  `${whole.slice(0, MAX_WHOLE_DIGITS) || (separator && '0')}${separator}${decimals}`;

export function findEdit(before: string, after: string, isAtEnd: boolean): Edit {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let kept = 0;
  while (!isAtEnd && start + kept < shorter && before.at(-1 - kept) === after.at(-1 - kept)) kept++;
  return {
    deleted: before.slice(start, before.length - kept),
    inserted: after.slice(start, after.length - kept),
    tail: after.slice(after.length - kept),
  };
}

/**
 * The edit between two texts, if one key can have made it. A separator that replaces something was pasted, unless it
 * replaces everything and so begins a new number.
 */
export function findKey(before: string, after: string, isAtEnd: boolean) {
  const edit = findEdit(before, after, isAtEnd);
  const isPasted = edit.deleted && /\D/.test(edit.inserted) && edit.inserted !== after;
  const isKey = edit.inserted.length <= 1 && !isPasted;
  return isKey ? edit : undefined;
}

/**
 * An entry after one more key. It is the number as it was typed: ungrouped, with a decimal point or comma, and with
 * decimals that the field doesn't take, since the next key can turn them into a thousands group.
 */
export function enterKey(entry: string, key: Edit, { places, groupers }: NumberFormat) {
  const { deleted, inserted, tail } = key;
  const isAppended = !deleted && !tail;
  // Only what is shown can be deleted.
  const shown = isAppended ? entry : entry.slice(0, toPlain(entry, places).length);
  const placeOf = (rest: string) => Math.max(0, shown.length - ungroup(rest).length);
  const edited = shown.slice(0, placeOf(deleted + tail)) + inserted + shown.slice(placeOf(tail));

  const [, whole = '', separator = '', decimals = '', second = '', rest = ''] =
    /^(\d*)([.,]?)(\d*)([.,]?)(\d*)$/.exec(edited.replace(/[^\d.,]/g, '')) ?? [];
  // "1.250" and "1.250." may end in a group, "0.250" doesn't.
  const canGroup = isAppended && places < 3 && decimals.length === 3 && Number(whole) > 0;
  if (canGroup && (second || groupers.includes(separator)))
    return join(whole + decimals, second === separator ? '' : second);
  const next = join(whole, separator, decimals + rest);
  // Keep leading zeros after a deletion, so that the first digit can be replaced.
  return inserted ? stripZeros(next) : next;
}

/** The number in a pasted text, written the Indonesian or the English way. */
export function readPasted(text: string, { groupers }: NumberFormat) {
  const number = /^[.,]?\d+$/.exec(text)?.[0] ?? /\d(.*\d)?/s.exec(text)?.[0] ?? '';
  const [, head = '', separator = '', tail = ''] = /^(.*)([.,])(.*)$/s.exec(number) ?? [];
  const [whole, decimals] = [digitsOf(head), digitsOf(tail)];
  const isMixed = head.includes(separator === '.' ? ',' : '.');
  const looksGrouped = decimals.length >= 3 && Number(whole) > 0;
  const isGroup = looksGrouped && (separator === ',' || (decimals.length === 3 && groupers.includes('.')));
  const isWhole = !separator || head.includes(separator) || (isGroup && !isMixed);
  return stripZeros(isWhole ? join(digitsOf(number)) : join(whole, '.', decimals));
}

/** The part of an entry that the field takes, with a decimal point. */
export function toPlain(entry: string, places: number) {
  const [whole = '', decimals] = entry.split(/[.,]/);
  return decimals === undefined ? whole : `${whole}.${decimals.slice(0, places)}`;
}
