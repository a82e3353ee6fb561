import { textOf, type TextKey } from '@/languages';
import { dispatch, store } from '@/state';
import { loading, toast } from '@/state/overlays';
import { pathOf, type Endpoint, type Ids, type ListQuery } from './endpoint';
import { errorOf, extractError } from './errors';
import {
  accessToken,
  DEL_REQ,
  GET_REQ,
  POST_REQ,
  PUT_REQ,
  type AnswerBody,
  type Body,
  type RequestOptions,
  type RequestResult,
} from './http';

export type PagingMeta = {
  current_page?: number;
  last_page?: number;
  total?: number;
  ftotal?: string;
  count?: number;
};

/** What every action resolves with; it never rejects. After a failure `data` is empty. */
export type ActionResult<Data> =
  | { status: true; data: Data; error?: undefined; body: AnswerBody }
  | { status: false; data: Partial<Data>; error: ErrorRecord; body: AnswerBody };

/** Why the service refused; some refusals carry more than a text. */
export type ErrorRecord = { error?: unknown; message?: string; [more: string]: unknown };

export type ListResult<Item, Summary = Record<string, unknown>> = {
  status: boolean;
  data: Item[];
  meta: PagingMeta;
  summary: Partial<Summary>;
  /** The whole answer, for what stands beside the list. */
  body?: AnswerBody;
};

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** What an action was asked with. */
export type Asked = { body?: Body; id?: Ids; query?: ListQuery };

/** What is special about an action. */
export type ActionOptions<Data> = {
  /** The name in the log; an exported action is known by its own. */
  name?: string;
  /** The busy overlay: shown while the request runs, or left up after a success for the next step to end. */
  overlay?: boolean | 'keep';
  /** What the user is told after a success: a text of the dictionary, or one out of the answer. */
  done?: TextKey | ((body: AnswerBody, asked: Asked) => TextKey | (string & {}) | undefined);
  /** Where a failure goes. */
  fail?: 'toast' | 'log' | 'both' | 'nowhere';
  /** What counts as a success: the status of the answer, or the one that its body carries. */
  judge?: (answer: RequestResult) => boolean;
  /** What the caller gets; the body's `data` unless told otherwise. */
  pick?: (body: AnswerBody) => Data;
  /** What the caller gets after a refusal; nothing unless told otherwise. */
  refused?: (body: AnswerBody) => Partial<Data>;
  /** What follows a success; a returned promise is waited for. */
  after?: (data: Data, asked: Asked) => unknown;
  request?: RequestOptions;
};

export type Call<Data> = ActionOptions<Data> &
  Asked & { name: string; method: Method } & ({ endpoint: Endpoint } | { path: string });

const requests = { GET: GET_REQ, POST: POST_REQ, PUT: PUT_REQ, DELETE: DEL_REQ };

const isSuccess = (status: unknown) => Number(status) >= 200 && Number(status) < 300;
export const byStatus = ({ status }: RequestResult) => isSuccess(status);
export const byBodyStatus = ({ data }: RequestResult) => isSuccess(data.status);
/** The status in the body decides; without one, that of the answer and whether the body tells an error. */
export const byBodyOrError = ({ status, data }: RequestResult) =>
  data.status === undefined ? isSuccess(status) && !data.error : isSuccess(data.status);

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Runs one request as every action does: overlay, answer, follow-ups, news for the user, log line. */
export async function perform<Data>(call: Call<Data>): Promise<ActionResult<Data>> {
  const { name, overlay = false, fail = 'both', judge = byStatus, pick = (body) => body.data as Data } = call;
  const account = accessToken();
  if (overlay) loading.show();
  const path = 'path' in call ? call.path : pathOf(call.endpoint, call);
  const answer = await requests[call.method](path, call.body, call.request);
  const body = answer.data;
  let result: ActionResult<Data> = { status: false, data: {}, error: {}, body };
  try {
    if (account && account !== accessToken()) {
      // Whoever asked has signed out: the answer is for nobody.
    } else if (judge(answer)) {
      const data = pick(body);
      result = { status: true, data, body };
      await call.after?.(data, call);
      const news = typeof call.done === 'function' ? call.done(body, call) : call.done;
      if (news) toast.success(textOf(news));
    } else {
      result = { ...result, data: call.refused?.(body) ?? {}, error: (body.error as ErrorRecord) ?? {} };
      const reason = extractError(errorOf(body));
      if (fail === 'log' || fail === 'both') console.log(`[${name}]: `, answer.status, reason);
      if (fail === 'toast' || fail === 'both') toast.error(reason);
    }
  } catch (error) {
    console.log(`[${name}]: `, messageOf(error));
  }
  if (overlay && !(overlay === 'keep' && result.status)) loading.hide();
  return result;
}

/** Which record is meant: by its id, by the ids of its path, or by a query. */
export type Which = Ids | ListQuery;

const isQuery = (which?: Which): which is ListQuery => typeof which === 'object' && !Array.isArray(which);
const place = (which?: Which, id?: Ids) => (isQuery(which) ? { query: which, id } : { id: which ?? id });

/** Reads one record, or whatever else lies under a path. */
export function read<Data = Record<string, unknown>>(endpoint: Endpoint, options: ActionOptions<Data> = {}) {
  const action = (query?: ListQuery, id?: Ids) =>
    perform<Data>({ name: action.name, method: 'GET', endpoint, id, query, fail: 'log', ...options });
  return action;
}

/** Reads one record by its id. */
export function readOne<Data = Record<string, unknown>>(
  endpoint: Endpoint,
  options: ActionOptions<Data> = {},
) {
  const action = (id: Ids, query?: ListQuery) =>
    perform<Data>({ name: action.name, method: 'GET', endpoint, id, query, fail: 'log', ...options });
  return action;
}

/** Reads a page of a list. */
export function readList<Item = Record<string, unknown>, Summary = Record<string, unknown>>(
  endpoint: Endpoint,
  options: ActionOptions<Item[]> = {},
) {
  const action = async (query?: ListQuery, id?: Ids): Promise<ListResult<Item, Summary>> => {
    const { status, data, body } = await perform<Item[]>({
      name: action.name,
      method: 'GET',
      endpoint,
      id,
      query,
      fail: 'log',
      ...options,
    });
    if (!status) return { status, data: [], meta: {}, summary: {}, body };
    const { meta, summary } = body as { meta?: PagingMeta; summary?: Summary };
    return { status, data: data ?? [], meta: meta ?? {}, summary: summary ?? {}, body };
  };
  return action;
}

/** Creates or changes a record, or several in one request. `special` holds for one call. */
export function write<Data = Record<string, unknown>, Sent extends Body = Record<string, unknown>>(
  method: 'POST' | 'PUT' | 'DELETE',
  endpoint: Endpoint,
  options: ActionOptions<Data> = {},
) {
  const action = (body: Sent, which?: Which, special?: ActionOptions<Data>) =>
    perform<Data>({
      name: action.name,
      method,
      endpoint,
      ...place(which),
      body,
      overlay: true,
      ...options,
      ...special,
    });
  return action;
}

/** Asks for something to be done that needs no body: the id or the query says it all. */
export function trigger<Data = Record<string, unknown>>(
  method: 'POST' | 'PUT' | 'DELETE',
  endpoint: Endpoint,
  options: ActionOptions<Data> & Pick<Asked, 'body'> = {},
) {
  const action = (which?: Which, id?: Ids, special?: ActionOptions<Data>) =>
    perform<Data>({
      name: action.name,
      method,
      endpoint,
      ...place(which, id),
      overlay: true,
      ...options,
      ...special,
    });
  return action;
}

type Removal = (which: Which, id?: Ids) => Promise<ActionResult<unknown>>;

/** Deletes a record with a DELETE request. */
export const remove = (endpoint: Endpoint, options: ActionOptions<unknown> = {}): Removal =>
  trigger('DELETE', endpoint, options);

/** Deletes a record with a POST that says so in its body. */
export const removeByPost = (endpoint: Endpoint, options: ActionOptions<unknown> = {}): Removal =>
  trigger('POST', endpoint, { body: { _method: 'DELETE' }, done: 'delete_success', ...options });

/** Sends a form with a file. */
export const upload = <Data = Record<string, unknown>>(
  endpoint: Endpoint,
  options: ActionOptions<Data> = {},
) =>
  write<Data, FormData>('POST', endpoint, { overlay: false, judge: byBodyStatus, fail: 'toast', ...options });

/** Tells later whether the user and the selected store are still those of now. */
export function rememberStore() {
  const now = () => {
    const { isAuthenticated, store: selected } = store.getState().auth;
    return `${accessToken()} ${isAuthenticated} ${selected.url_id}`;
  };
  const before = now();
  return () => now() === before;
}

/** Reads something of the selected store into the state; an answer that comes after a switch changes nothing. */
export function load<Data>(
  endpoint: Endpoint,
  set: (data: Data) => Parameters<typeof dispatch>[0],
  { empty, ...options }: ActionOptions<Data> & { empty?: Data } = {},
) {
  const action = async (query?: ListQuery) => {
    const isCurrent = rememberStore();
    const result = await perform<Data>({
      name: action.name,
      method: 'GET',
      endpoint,
      query,
      fail: 'log',
      ...options,
    });
    if (!isCurrent()) return result;
    if (result.status) dispatch(set(result.data));
    else if (empty !== undefined) dispatch(set(empty));
    return result;
  };
  return action;
}
