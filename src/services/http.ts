import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { messageOf } from '@/utils/values';
import { config } from './config';

export type Body = Record<string, unknown> | unknown[] | FormData;
/** What the service answers. */
export type AnswerBody = {
  status?: number | false;
  data?: unknown;
  meta?: unknown;
  summary?: unknown;
  message?: string;
  error?: unknown;
  [more: string]: unknown;
};
export type RequestResult = { data: AnswerBody; status: number | false };
export type RequestOptions = {
  headers: Record<string, string>;
  validateStatus?: (status: number) => boolean;
};

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const ACCEPT = { Accept: 'application/json', 'Accept-Language': 'en-US,en;q=0.8' };

/** Every status is an answer; who asked judges it. */
export const CONFIG_REQ: RequestOptions = {
  headers: { ...ACCEPT, 'Content-Type': 'application/json' },
  validateStatus: () => true,
};

/** For forms with files. The client writes the content type itself, since only it knows the boundary. */
export const MultipartConfig: RequestOptions = { ...CONFIG_REQ, headers: ACCEPT };

/** The access token lives here and nowhere else. */
let accessTokenInUse = '';

export function setAuthToken(token?: string | null) {
  accessTokenInUse = token ?? '';
}

/** For the pages of the service, which take it in their address. */
export const accessToken = () => accessTokenInUse;

export const bearerHeader = (): Record<string, string> =>
  accessTokenInUse ? { Authorization: `Bearer ${accessTokenInUse}` } : {};

function failed(method: Method, path: string, error: unknown): RequestResult {
  toast.error(language.somethingWentWrong, 3000);
  console.log(`[${method === 'DELETE' ? 'DEL' : method} REQUEST ERROR]: `, path);
  console.log('[ERROR]: ', messageOf(error));
  return { status: false, data: {} };
}

function send(method: Method, path: string, body: Body | undefined, { headers }: RequestOptions) {
  return fetch(config.BASE_URL + path, {
    method,
    headers: { ...headers, ...bearerHeader() },
    body: body === undefined || body instanceof FormData ? body : JSON.stringify(body),
  });
}

/** Resolves whatever happens: a request that could not be completed is told to the user and has no status. */
async function ask(
  method: Method,
  path: string,
  body: Body | undefined,
  options: RequestOptions,
): Promise<RequestResult> {
  try {
    const answer = await send(method, path, body, options);
    const { validateStatus = (status: number) => status >= 200 && status < 300 } = options;
    if (!validateStatus(answer.status)) throw new Error(`status ${answer.status}`);
    const text = await answer.text();
    return { status: answer.status, data: parse(text) };
  } catch (error) {
    return failed(method, path, error);
  }
}

/** An answer without a body is an empty record; one that isn't JSON stays the text that it is. */
function parse(text: string): AnswerBody {
  try {
    return JSON.parse(text || '{}') ?? {};
  } catch {
    return text as unknown as AnswerBody;
  }
}

const road =
  (method: Method) =>
  (path: string, body?: Body, options = body instanceof FormData ? MultipartConfig : CONFIG_REQ) =>
    ask(method, path, body, options);

export const GET_REQ = road('GET');
export const POST_REQ = road('POST');
export const PUT_REQ = road('PUT');
export const DEL_REQ = road('DELETE');

/** Waits for several requests; nothing when one of them fails outright. */
export async function SPREAD_REQ<Result>(requests: Promise<Result>[] = []) {
  try {
    return await Promise.all(requests);
  } catch (error) {
    console.log('[SPREAD REQUEST ERROR]: ', messageOf(error));
    return undefined;
  }
}

/** A static file of the service; nothing when it can't be had. */
export async function GET_REQ_STATIC(path: string): Promise<unknown> {
  try {
    const answer = await fetch(config.BASE_URL_STATIC + path);
    if (!answer.ok) throw new Error(`status ${answer.status}`);
    return await answer.json();
  } catch (error) {
    console.error('[STATIC]: ', messageOf(error));
    return undefined;
  }
}
