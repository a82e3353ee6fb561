import { expect } from '@playwright/test';
import type { LoggedRequest } from '../service/control';
import { startService, type Service } from '../service/server';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** A service of its own for one test: what the app has asked it, and how it shall answer. */
export class TestService {
  private constructor(private readonly running: Service) {}

  static async start() {
    return new TestService(await startService({ port: 0, web: process.env.WEB_BUILD ?? 'dist/web', quiet: true }));
  }

  get address() {
    return `http://localhost:${this.running.port}`;
  }

  get db() {
    return this.running.db;
  }

  close = () => this.running.close();

  /** What the app has sent so far, in order. */
  requests = () => this.running.log.filter(({ method }) => method !== 'HEAD');

  /** The same as short lines, such as "GET /api/user". */
  lines = () => this.requests().map(({ method, path }) => `${method} ${path}`);

  forget() {
    this.running.log.length = 0;
  }

  /** Waits for a request whose path ends so, and whose query or body holds at least what is given. */
  async expectRequest(
    method: Method,
    path: string,
    sent: Record<string, unknown> = {},
  ): Promise<LoggedRequest> {
    const asked = () => this.requests().filter((one) => one.method === method && one.path.endsWith(path));
    const content = ({ query, body }: LoggedRequest) => (method === 'GET' ? query : (body ?? {}));
    const wanted = expect.objectContaining(sent);
    await expect.poll(() => asked().map(content), { message: `${method} ${path}` }).toContainEqual(wanted);
    return asked().findLast((request) => wanted.asymmetricMatch(content(request)))!;
  }

  /** Lets requests fail whose line, such as "GET /api/user", holds a text or fits an expression. */
  fail = (match: string, answer: { status?: number; body?: unknown; times?: number } = {}) =>
    this.steer({ fail: { match, status: 500, ...answer } });

  /** Makes such requests wait before they are answered. */
  delay = (match: string, delay: number) => this.steer({ fail: { match, delay } });

  /** As if the service could not be reached. */
  goAway = (gone = true) => this.steer({ gone });

  private async steer(control: object) {
    const headers = { 'Content-Type': 'application/json' };
    await fetch(`${this.address}/__control`, { method: 'POST', headers, body: JSON.stringify(control) });
  }
}
