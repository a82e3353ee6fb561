import { expect } from '@playwright/test';
import type { LoggedRequest } from '../local-service/control';
import type { NullKind } from '../local-service/nulls';
import { maskPasswords } from '../local-service/engine/passwords';
import { ACCOUNTS, PASSWORD } from '../local-service/seed/users';
import { startService, type Service } from '../local-service/server';

export type User = 'owner' | 'staff' | 'kasir';
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** One test's own instance of the local service, with its request log and failure injection. */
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

  /** The app's requests in order, without those made by the test itself. */
  requests = () => this.running.log.filter(({ headers }) => !headers['x-test']);

  /** The requests as strings such as "GET /api/user". */
  lines = () => this.requests().map(({ method, path }) => `${method} ${path}`);

  forget() {
    this.running.log.length = 0;
  }

  /** Waits for a request whose path ends with `path` and whose query (GET) or body contains `sent`. */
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

  async signIn(user: User): Promise<{ access_token: string; refresh_token: string }> {
    const { clientId: client_id, clientSecret: client_secret } = await this.send('/config.json');
    const username = ACCOUNTS.find(({ email }) => email.startsWith(user))!.email;
    const sent = { client_id, client_secret, grant_type: 'password', username, password: PASSWORD };
    return this.send('/api/admin/v1/en/login', { method: 'POST', body: JSON.stringify(sent) });
  }

  /** Ends all access tokens. The refresh tokens stay valid. */
  expireTokens() {
    this.sessions = {};
    for (const session of this.db.rows('session')) session.access_token = 'expired';
  }

  /** Sends a GET as the user and returns the response's `data`. */
  async ask(path: string, user: User = 'owner', store = 'kopi-senja'): Promise<any> {
    const { access_token } = await (this.sessions[user] ??= this.signIn(user));
    const address = path.startsWith('/api/') ? path : `/api/${store}/admin/v1/en${path}`;
    return (await this.send(address, { headers: { Authorization: `Bearer ${access_token}` } })).data;
  }

  private async send(path: string, init: RequestInit = {}) {
    const headers = { 'Content-Type': 'application/json', 'X-Test': '1', ...init.headers };
    return (await fetch(this.address + path, { ...init, headers })).json();
  }

  /** Fails the requests whose "METHOD /path" contains `match` or matches it as a regular expression. */
  fail = (match: string, answer: { status?: number; body?: unknown; times?: number } = {}) =>
    this.control({ fail: { match, status: 500, ...answer } });

  /** Delays matching requests, in milliseconds. */
  delay = (match: string, delay: number) => this.control({ fail: { match, delay } });

  /** Makes the service unreachable. */
  goAway = (gone = true) => this.control({ gone });

  /** Applies to the app's reads, not to `ask`. */
  respondWithNulls = (nulls: NullKind | false) => this.control({ nulls });

  private async control(settings: object) {
    await this.send('/__control', { method: 'POST', body: JSON.stringify(settings) });
  }
}
