import type { Database } from './engine/database';
import { maskPasswords } from './engine/passwords';
import type { Row, ServiceResponse } from './engine/types';
import type { NullKind } from './nulls';

export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  authorized: boolean;
  body: unknown;
};

type Failure = { match: string; status?: number; body?: unknown; times?: number; delay?: number };

export type Control = {
  delay?: number;
  fail?: Failure | Failure[];
  gone?: boolean;
  nulls?: NullKind | false;
  reset?: boolean;
};

const matches = (rule: string, line: string) => {
  if (line.includes(rule)) return true;
  try {
    return new RegExp(rule).test(line);
  } catch {
    return false;
  }
};

/** The delays and failures that tests inject, and the request log. */
export class TestControl {
  delay = 0;
  gone = false;
  nulls: NullKind | false = false;
  readonly log: LoggedRequest[] = [];
  private failures: (Failure & { left: number })[] = [];

  set(control: Control) {
    if (control.reset) {
      this.delay = 0;
      this.gone = false;
      this.nulls = false;
      this.failures = [];
    }
    if (control.delay !== undefined) this.delay = control.delay;
    if (control.gone !== undefined) this.gone = control.gone;
    if (control.nulls !== undefined) this.nulls = control.nulls;
    for (const failure of [control.fail ?? []].flat())
      this.failures.push({ ...failure, left: failure.times ?? Infinity });
  }

  /** Consumes the first matching rule. A rule without a status only delays the request. */
  failureOf(method: string, url: string): Failure | undefined {
    const failure = this.failures.find((rule) => rule.left > 0 && matches(rule.match, `${method} ${url}`));
    if (failure) failure.left--;
    return failure;
  }

  note(method: string, url: URL, raw: string, headers: Row, body: unknown) {
    const { authorization, cookie: _cookie, ...others } = headers;
    this.log.push({
      method,
      path: raw.split('?')[0]!,
      query: maskPasswords(Object.fromEntries(url.searchParams)),
      headers: others,
      authorized: !!authorization,
      body: maskPasswords(body),
    });
  }

  /** Handles the routes under "/__control". */
  respond(method: string, path: string, body: Row, db: Database): ServiceResponse {
    if (path.endsWith('/codes')) return { status: 200, body: db.codes };
    if (path.endsWith('/requests')) {
      if (method === 'DELETE') this.log.length = 0;
      return { status: 200, body: this.log };
    }
    this.set(body);
    return { status: 200, body: { delay: this.delay, gone: this.gone } };
  }
}

export const failureResponse = ({ status = 500, body }: Failure): ServiceResponse => ({
  status,
  body: body ?? {
    status,
    error: { error: 'Terjadi kesalahan pada server', message: 'Terjadi kesalahan pada server' },
  },
});
