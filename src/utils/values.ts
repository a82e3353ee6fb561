/** A whole number read from the start of a value; 0 where there is none. */
export const tryParseInt = (value: unknown) => parseInt(String(value), 10) || 0;

/** Ids come as numbers or as texts. */
export const sameId = (a: unknown, b: unknown) => a != null && b != null && String(a) === String(b);

/** Flags come as 1 and 0, as "1" and "0", or as booleans. */
export const isOn = (flag: unknown) => flag === true || Number(flag) === 1;

/** The same as a request says it. */
export const toFlag = (flag: unknown): 0 | 1 => (isOn(flag) ? 1 : 0);

export const copyArray = <Item>(list: readonly Item[]): Item[] => list.map((item) => copyValue(item));

export const copyObject = <Value extends object>(record: Value): Value => copyValue(record);

function copyValue<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(copyValue) as Value;
  if (!value || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, copyValue(part)])) as Value;
}

/** The key of a list row: its id where it has one, else its place. */
export function keyExtractor(item: unknown, index: number) {
  const id = (item as { id?: unknown } | null)?.id;
  return id == null ? String(index) : `${String(id)}-${index}`;
}

export const isEmail = (text: string) =>
  /^[^\s@"(),:;<>[\]\\]+@[^\s@.]+(\.[^\s@.]+)*\.[^\s@.\d]{2,}$/.test(text);

export const wait = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const DIGITS = '0123456789';

export function generateRandomChar({ text = true, number = true, length = 6 } = {}) {
  const alphabet = (text ? LETTERS : '') + (number ? DIGITS : '');
  return Array.from({ length }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');
}

/** Rows that share the same cells. */
export function generateDimensionalArray(rows = 0, columns = 0): Record<string, unknown>[][] {
  const cells = Array.from({ length: columns }, () => ({}));
  return Array.from({ length: rows }, () => [...cells]);
}

/** A text out of an address, read as it was meant; one that was never escaped stays as it is. */
export function plainText(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What an error says, without all that hangs on it. */
export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
