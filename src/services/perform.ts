import { language, textOf, type TextKey } from '@/languages';
import { loading, toast } from '@/state/overlays';
import { messageOf } from '@/utils/values';
import type { PagingMeta } from './clean';
import { pathOf, type Endpoint, type Ids, type ListQuery } from './endpoint';
import { errorOf, extractError } from './errors';
import { countWrite } from './freshness';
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
import { isPinnedUserGone, pinStore } from './storeScope';

export type { PagingMeta };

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
  /** Where a refusal says why, when that is not the usual member of the answer. */
  reason?: (body: AnswerBody) => unknown;
  /** What counts as a success: the status of the answer, or the one that its body carries. */
  judge?: (answer: RequestResult) => boolean;
  /** What the caller gets; the body's `data` unless told otherwise. */
  pick?: (body: AnswerBody) => Data;
  /**
   * What "nothing yet" means: the data of a success that carries none. A read that doesn't declare it fails on such
   * a response, so that no form is filled with defaults and saved over the real record.
   */
  ifMissing?: NoInfer<Data>;
  /** The response is a document. For every other action, a body that is not JSON is a failure. */
  expectsText?: boolean;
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

function dataOf<Data>({ method, pick, ifMissing }: Call<Data>, body: AnswerBody): Data {
  const data = pick ? pick(body) : (body.data as Data);
  if (data !== null && data !== undefined) return data;
  if (ifMissing !== undefined) return ifMissing;
  if (method === 'GET') throw new Error('The response has no record');
  return data;
}

/** Runs one request as every action does: overlay, answer, follow-ups, news for the user, log line. */
export async function perform<Data>(call: Call<Data>): Promise<ActionResult<Data>> {
  const { name, overlay = false, fail = 'both', judge = byStatus } = call;
  if (isPinnedUserGone()) return { status: false, data: {}, error: {}, body: {} };
  const inStore = pinStore();
  const account = accessToken();
  if (overlay) loading.show();
  const path = 'path' in call ? call.path : pathOf(call.endpoint, call);
  const answer = await requests[call.method](path, call.body, call.request);
  if (call.method !== 'GET') countWrite();
  const body = answer.data;
  let result: ActionResult<Data> = { status: false, data: {}, error: {}, body };
  try {
    if (account && account !== accessToken()) {
      // Whoever asked has signed out: the answer is for nobody.
    } else if ((!answer.isText || call.expectsText) && judge(answer)) {
      const data = dataOf(call, body);
      result = { status: true, data, body };
      await inStore(() => call.after?.(data, call));
      const news = typeof call.done === 'function' ? call.done(body, call) : call.done;
      if (news) toast.success(textOf(news));
    } else {
      result = { ...result, data: call.refused?.(body) ?? {}, error: (body.error as ErrorRecord) ?? {} };
      const reason = extractError((call.reason ?? errorOf)(body));
      if (fail === 'log' || fail === 'both') console.log(`[${name}]: `, answer.status, reason);
      if (fail === 'toast' || fail === 'both') toast.error(reason);
    }
  } catch (error) {
    console.log(`[${name}]: `, messageOf(error));
    if (!result.status && (fail === 'toast' || fail === 'both')) toast.error(language.somethingWentWrong);
  }
  if (overlay && !(overlay === 'keep' && result.status)) loading.hide();
  return result;
}
