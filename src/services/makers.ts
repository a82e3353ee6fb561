import { textOf, type TextKey } from '@/languages';
import { dispatch, store } from '@/state';
import { loading, toast } from '@/state/overlays';
import type { Id } from '@/state/records';
import { pathOf, type Endpoint, type ListQuery } from './endpoint';
import { errorOf, extractError } from './errors';
import {
  DEL_REQ,
  GET_REQ,
  MultipartConfig,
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
  { status: true; data: Data; body: AnswerBody } | { status: false; data: Partial<Data>; body: AnswerBody };

export type ListResult<Item, Summary = Record<string, unknown>> = {
  status: boolean;
  data: Item[];
  meta: PagingMeta;
  summary: Partial<Summary>;
};

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** What is special about an action. */
export type ActionOptions<Data> = {
  /** The busy overlay: shown while the request runs, or left up after a success for the next step to end. */
  overlay?: boolean | 'keep';
  /** What the user is told after a success: a text of the dictionary, or one out of the answer. */
  done?: TextKey | ((body: AnswerBody) => string | undefined);
  /** Where a failure goes. */
  fail?: 'toast' | 'log' | 'both' | 'nowhere';
  /** What counts as a success: the status of the answer, or the one that its body carries. */
  judge?: (answer: RequestResult) => boolean;
  /** What the caller gets; the body's `data` unless told otherwise. */
  pick?: (body: AnswerBody) => Data;
  /** What the caller gets after a refusal; nothing unless told otherwise. */
  refused?: (body: AnswerBody) => Partial<Data>;
  /** What follows a success; a returned promise is waited for. */
  after?: (data: Data) => unknown;
  request?: RequestOptions;
};

export type Call<Data> = ActionOptions<Data> & { name: string; method: Method; path: string; body?: Body };

const requests = { GET: GET_REQ, POST: POST_REQ, PUT: PUT_REQ, DELETE: DEL_REQ };

const isSuccess = (status: unknown) => Number(status) >= 200 && Number(status) < 300;
export const byStatus = ({ status }: RequestResult) => isSuccess(status);
export const byBodyStatus = ({ data }: RequestResult) => isSuccess(data.status);
/** The status in the body decides; without one, that of the answer and whether the body tells an error. */
export const byBodyOrError = ({ status, data }: RequestResult) =>
  data.status === undefined ? isSuccess(status) && !data.error : isSuccess(data.status);

/** Runs one request as every action does: overlay, answer, follow-ups, news for the user, log line. */
export async function perform<Data>(call: Call<Data>): Promise<ActionResult<Data>> {
  const { overlay = false, fail = 'both', judge = byStatus, pick = (body) => body.data as Data } = call;
  if (overlay) loading.show();
  const answer = await requests[call.method](call.path, call.body, call.request);
  const body = answer.data;
  let result: ActionResult<Data> = { status: false, data: {}, body };
  try {
    if (judge(answer)) {
      const data = pick(body);
      result = { status: true, data, body };
      await call.after?.(data);
      const news = typeof call.done === 'function' ? call.done(body) : call.done && textOf(call.done);
      if (news) toast.success(news);
    } else {
      if (call.refused) result = { status: false, data: call.refused(body) ?? {}, body };
      const reason = extractError(errorOf(body));
      if (fail === 'log' || fail === 'both') console.log(`[${call.name}]: `, answer.status, reason);
      if (fail === 'toast' || fail === 'both') toast.error(reason);
    }
  } catch (error) {
    console.log(`[${call.name}]: `, error instanceof Error ? error.message : String(error));
  }
  if (overlay && !(overlay === 'keep' && result.status)) loading.hide();
  return result;
}

/** Reads one record, or whatever else lies under a path. */
export function read<Data = Record<string, unknown>>(key: Endpoint, options: ActionOptions<Data> = {}) {
  const action = (query?: ListQuery, id?: Id) =>
    perform<Data>({
      name: action.name,
      method: 'GET',
      path: pathOf(key, { id, query }),
      fail: 'log',
      ...options,
    });
  return action;
}

/** Reads one record by its id. */
export function readOne<Data = Record<string, unknown>>(key: Endpoint, options: ActionOptions<Data> = {}) {
  const action = (id: Id, query?: ListQuery) =>
    perform<Data>({
      name: action.name,
      method: 'GET',
      path: pathOf(key, { id, query }),
      fail: 'log',
      ...options,
    });
  return action;
}

/** Reads a page of a list. */
export function readList<Item = Record<string, unknown>, Summary = Record<string, unknown>>(
  key: Endpoint,
  options: ActionOptions<Item[]> = {},
) {
  const action = async (query?: ListQuery, id?: Id): Promise<ListResult<Item, Summary>> => {
    const path = pathOf(key, { id, query });
    const result = await perform<Item[]>({ name: action.name, method: 'GET', path, fail: 'log', ...options });
    if (!result.status) return { status: false, data: [], meta: {}, summary: {} };
    const { meta, summary } = result.body as { meta?: PagingMeta; summary?: Summary };
    return { status: true, data: result.data ?? [], meta: meta ?? {}, summary: summary ?? {} };
  };
  return action;
}

/** Creates or changes a record; with an id, the one it names. */
export function write<Data = Record<string, unknown>, Sent extends Body = Record<string, unknown>>(
  method: 'POST' | 'PUT',
  key: Endpoint,
  options: ActionOptions<Data> = {},
) {
  const action = (body: Sent, id?: Id) =>
    perform<Data>({ name: action.name, method, path: pathOf(key, { id }), body, overlay: true, ...options });
  return action;
}

/** Deletes a record with a DELETE request. */
export function remove(key: Endpoint, options: ActionOptions<unknown> = {}) {
  const action = (id: Id) =>
    perform({ name: action.name, method: 'DELETE', path: pathOf(key, { id }), overlay: true, ...options });
  return action;
}

/** Deletes a record with a POST that says so in its body. */
export function removeByPost(key: Endpoint, options: ActionOptions<unknown> = {}) {
  const action = (id: Id) =>
    perform({
      name: action.name,
      method: 'POST',
      path: pathOf(key, { id }),
      body: { _method: 'DELETE' },
      overlay: true,
      done: 'delete_success',
      ...options,
    });
  return action;
}

/** Sends a form with a file. */
export function upload<Data = Record<string, unknown>>(key: Endpoint, options: ActionOptions<Data> = {}) {
  const action = (form: FormData) =>
    perform<Data>({
      name: action.name,
      method: 'POST',
      path: pathOf(key),
      body: form,
      request: MultipartConfig,
      judge: byBodyStatus,
      fail: 'toast',
      ...options,
    });
  return action;
}

/** Tells later whether the store that is selected now is still the selected one. */
export function rememberStore() {
  const { url_id } = store.getState().auth.store;
  return () => store.getState().auth.isAuthenticated && store.getState().auth.store.url_id === url_id;
}

/** Reads something of the selected store into the state; an answer that comes after a switch changes nothing. */
export function load<Data>(
  key: Endpoint,
  set: (data: Data) => Parameters<typeof dispatch>[0],
  { empty, ...options }: ActionOptions<Data> & { empty?: Data } = {},
) {
  const action = async (query?: ListQuery) => {
    const isCurrent = rememberStore();
    const path = pathOf(key, { query });
    const result = await perform<Data>({ name: action.name, method: 'GET', path, fail: 'log', ...options });
    if (!isCurrent()) return result;
    if (result.status) dispatch(set(result.data));
    else if (empty !== undefined) dispatch(set(empty));
    return result;
  };
  return action;
}
