import { createHmac, randomBytes } from 'node:crypto';

const KEY = randomBytes(32);

/** Replaces a password in the request log. A test in the same process can compute the same mask and compare. */
export const masked = (password: string) =>
  `masked:${createHmac('sha256', KEY).update(password).digest('hex').slice(0, 12)}`;

export function maskPasswords<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(maskPasswords) as Value;
  if (!value || Object.getPrototypeOf(value)?.constructor?.name !== 'Object') return value;
  const entries = Object.entries(value).map(([key, field]) => {
    const isPassword = /password/i.test(key) && typeof field === 'string' && field !== '';
    return [key, isPassword ? masked(field) : maskPasswords(field)];
  });
  return Object.fromEntries(entries);
}
