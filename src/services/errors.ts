import { language } from '@/languages';
import type { ResponseBody } from './http';

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return value.trim() ? [value] : [];
  if (value && typeof value === 'object') return Object.values(value).flatMap(textsIn);
  return [];
};

/** Flattens an error of any shape into one message for the user, never an empty one. */
export const extractError = (value: unknown): string =>
  [...new Set(textsIn(value))].join('\n') || language.somethingWentWrong;

/** The error of a failed response is in `error`, or on some endpoints in `data.error`. */
export function errorOf(body: ResponseBody): unknown {
  const record = (body.error ?? (body.data as ResponseBody | undefined)?.error) as
    { error?: unknown; message?: unknown } | string | undefined;
  if (!record || typeof record !== 'object') return record ?? body.message;
  return record.error ?? record.message ?? record;
}
