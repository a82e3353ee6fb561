import { expect } from '@playwright/test';
import type { LoggedRequest } from '../service/control';
import type { NullKind } from '../service/nulls';
import { maskPasswords } from '../service/engine/passwords';
import { ACCOUNTS, PASSWORD } from '../service/seed/users';
import { startService, type Service } from '../service/server';

export type User = 'owner' | 'staff' | 'kasir';
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** A service of its own for one test: what the app has asked it, and how it shall answer. */
export class TestService {
  private sessions: Partial<Record<User, Promise<{ access_token: string }>>> = {};

  private constructor(private readonly running: Service) {}

  static async start() {
    return new TestService(
      await startService({ port: 0, web: process.env.WEB_BUILD ?? 'dist/web', quiet: true }),
    );
  }

  get address() {
    return `http://localhost:${this.running.port}`;
  }

  get db() {
    return this.running.db;
  }

  close = () => this.running.close();

  /** What the app has sent so far, in order. */
  requests = () => this.running.log.filter(({ headers }) => !headers['x-test']);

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
    const wanted = expect.objectContaining(maskPasswords(sent));
    await expect.poll(() => asked().map(content), { message: `${method} ${path}` }).toContainEqual(wanted);
    return asked().findLast((request) => wanted.asymmetricMatch(content(request)))!;
  }

  /** A session of its own for a user. */
  async signIn(user: User): Promise<{ access_token: string; refresh_token: string }> {
    const { clientId: client_id, clientSecret: client_secret } = await this.send('/config.json');
    const username = ACCOUNTS.find(({ email }) => email.startsWith(user))!.email;
    const sent = { client_id, client_secret, grant_type: 'password', username, password: PASSWORD };
    return this.send('/api/admin/v1/en/login', { method: 'POST', body: JSON.stringify(sent) });
  }

  /** What the service answers a user, as a screen that opens another one has it. */
  async ask(path: string, user: User = 'owner', store = 'kopi-senja'): Promise<any> {
    const { access_token } = await (this.sessions[user] ??= this.signIn(user));
    const address = path.startsWith('/api/') ? path : `/api/${store}/admin/v1/en${path}`;
    return (await this.send(address, { headers: { Authorization: `Bearer ${access_token}` } })).data;
  }

  private async send(path: string, init: RequestInit = {}) {
    const headers = { 'Content-Type': 'application/json', 'X-Test': '1', ...init.headers };
    return (await fetch(this.address + path, { ...init, headers })).json();
  }

  /** Lets requests fail whose line, such as "GET /api/user", holds a text or fits an expression. */
  fail = (match: string, answer: { status?: number; body?: unknown; times?: number } = {}) =>
    this.steer({ fail: { match, status: 500, ...answer } });

  /** Makes such requests wait before they are answered. */
  delay = (match: string, delay: number) => this.steer({ fail: { match, delay } });

  /** As if the service could not be reached. */
  goAway = (gone = true) => this.steer({ gone });

  /** Applies to the app's reads, not to `ask`. */
  respondWithNulls = (nulls: NullKind | false) => this.steer({ nulls });

  private async steer(control: object) {
    await this.send('/__control', { method: 'POST', body: JSON.stringify(control) });
  }
}
