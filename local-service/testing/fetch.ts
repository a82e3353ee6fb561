import type { Database } from '../engine/database';
import type { ServiceResponse, ServiceRequest } from '../engine/types';
import { handle } from '../handle';
import { seed } from '../seed';

type Sent = { method?: string; headers?: Record<string, string>; body?: unknown };
type PlannedResponse = Partial<ServiceResponse> | Error;

const lowerCase = (headers: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

const readBody = (body: unknown) => {
  if (typeof body === 'string') return JSON.parse(body);
  return body && { fields: {} };
};

/** Routes `fetch` to the local service in-process, so that action tests run against the sample data. */
export function serveFetch(db: Database = seed()) {
  const log: ServiceRequest[] = [];
  const planned: { match: string; response: PlannedResponse | Promise<PlannedResponse> }[] = [];

  async function respond(request: ServiceRequest) {
    const line = `${request.method} ${request.path}`;
    const index = planned.findIndex(({ match }) => line.includes(match));
    if (index < 0) return handle(request, db);
    const found = await planned.splice(index, 1)[0]!.response;
    if (found instanceof Error) throw found;
    return { status: 200, ...found };
  }

  async function fetch(address: string, { method = 'GET', headers, body }: Sent = {}) {
    const request = {
      method,
      path: address.replace(/^https?:\/\/[^/]+/, ''),
      headers: lowerCase(headers),
      body: readBody(body),
    };
    log.push(request);
    const { status, body: given, bytes } = await respond(request);
    const text = bytes === undefined ? (JSON.stringify(given) ?? '') : String(bytes);
    return {
      status,
      ok: status >= 200 && status < 300,
      text: async () => text,
      json: async () => JSON.parse(text),
    };
  }

  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;
  return {
    db,
    log,
    /** The requests so far, without their queries: "GET /api/user". */
    lines: () => log.map(({ method, path }) => `${method} ${path.split('?')[0]}`),
    /** Stubs the response to the next request that contains `match`. Pass a promise to delay it. */
    plan: (match: string, response: PlannedResponse | Promise<PlannedResponse>) =>
      void planned.push({ match, response }),
  };
}
