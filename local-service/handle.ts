/*
 * Takes a request through the whole local service. toCall splits the URL, finds the user and store
 * and gathers query and body into one Call; handle then offers it to sendFile and after that to
 * the routes. A Refusal thrown on the way becomes its own response, and any other error a 500.
 */
import { refuse } from './engine/responses';
import type { Database } from './engine/database';
import { Routes } from './engine/routes';
import { isStoreless } from './engine/storeless';
import {
  Refusal,
  type Call,
  type Row,
  type ServiceResponse,
  type ServiceRequest,
  type Upload,
} from './engine/types';
import { sendFile } from './files/serve';
import { resources } from './resources';

export type { ServiceResponse, ServiceRequest } from './engine/types';
export type { Database } from './engine/database';

const routes = new Routes(resources);
/**
 * Stands for "no store". handle compares it by identity, so it must stay this one object and not
 * be copied.
 */
const NO_STORE: Row = { id: 0, store_id: 0, url_id: '' };

/**
 * URLs have four forms: "/api/<store>/admin/v1/<language>/…", the same without a store, "/api/…", and
 * unprefixed.
 */
const STORE_FORM = /^\/api\/(?:([^/]+)\/)?admin\/v\d\/(\w+)(\/.*)$/;
const API_FORM = /^\/api(\/.*)$/;

/** Web pages link downloads as "url,name"; only the app uses the name. */
const withoutName = (address: string) => address.replace(/^([^,]*\.(?:pdf|xlsx)[^,]*),.*$/, '$1');

/**
 * "/api/shop/admin/v1/en/goods/?a=1" gives urlId shop, language en, rest /goods and search a=1.
 * Without the store part no user is needed; plain "/api/…" needs one, and unprefixed paths don't.
 */
function split(address: string) {
  const [raw = '', search = ''] = withoutName(address).split(/\?(.*)/s);
  // Malformed escapes make decodeURI throw, which handle answers with a 500. Double slashes go
  // first, so that the later patterns see single ones; "/" alone survives the trailing slash rule.
  const path = decodeURI(raw)
    .replace(/\/{2,}/g, '/')
    .replace(/(.)\/$/, '$1')
    .replace(/^(\/static)+(?=\/)/, '');
  const plain = (rest: string) => rest.replace(/^\/static(?=\/)/, '');
  const store = STORE_FORM.exec(path);
  if (store)
    return { urlId: store[1], language: store[2]!, rest: plain(store[3]!), needsUser: !!store[1], search };
  const api = API_FORM.exec(path);
  return { urlId: undefined, language: 'id', rest: api?.[1] ?? path, needsUser: !!api, search };
}

function userOf(headers: ServiceRequest['headers'], data: Database): Row | undefined {
  const token = headers?.authorization?.replace(/^Bearer /, '');
  const session = token && data.rows('session').find((entry) => entry.access_token === token);
  return session ? data.find('user', session.user_id) : undefined;
}

function storeOf(urlId: string, user: Row, data: Database): Row {
  const store = data.rows('store').find((row) => row.url_id === urlId);
  const member =
    store && data.rows('membership').some((row) => row.user_id === user.id && row.store_id === store.id);
  // An unknown store and one without membership get the same refusal.
  if (!member) throw new Refusal(403, 'Anda tidak memiliki akses ke toko ini');
  return store;
}

/** Keys ending in "[]" can repeat, so each occurrence gets an index. */
function readQuery(search: string): Record<string, string> {
  // ids[]=4&ids[]=7 becomes ids[0]=4 and ids[1]=7. For a repeated plain key the last value wins.
  const query: Record<string, string> = {};
  for (const [name, value] of new URLSearchParams(search)) {
    let index = 0;
    const numbered = () => name.replace(/\[\]$/, `[${index}]`);
    while (name.endsWith('[]') && numbered() in query) index++;
    query[numbered()] = value;
  }
  return query;
}

function toCall(request: ServiceRequest, db: Database): Call {
  const { urlId, language, rest, needsUser, search } = split(request.path);
  const headers = request.headers ?? {};
  const user = userOf(headers, db);
  // An expired token is refused even where none is needed, except for its renewal.
  if (!user && (needsUser || (headers.authorization && rest !== '/login')))
    throw new Refusal(401, 'Unauthenticated.');
  // A store in the URL sets needsUser, so a missing user has been refused above and user! holds.
  const store = urlId ? storeOf(urlId, user!, db) : NO_STORE;
  // The body is either an object with fields and uploads or the bare fields themselves.
  const sent = request.body;
  const {
    fields,
    file,
    files = {},
  } = sent && typeof sent === 'object' && 'fields' in sent ? sent : { fields: sent };
  // An array goes to list and leaves body empty, so handlers can read fields from body without
  // checking its type.
  const body: Row = fields && typeof fields === 'object' && !Array.isArray(fields) ? fields : {};
  return {
    db,
    method: request.method.toUpperCase(),
    path: rest,
    query: readQuery(search),
    body,
    list: Array.isArray(fields) ? fields : [],
    file: file ?? Object.values<Upload>(files)[0],
    files,
    headers,
    language,
    user: user ?? {},
    store,
    id: String(body.id ?? body.pk ?? ''),
    rest: [],
    rows: (table) => db.rows(table, store),
    settings: db.settings(store),
    say: (indonesian, english) => (language === 'id' ? indonesian : english),
  };
}

/** Handles one request, reading and mutating `data`. */
export function handle(request: ServiceRequest, data: Database): ServiceResponse {
  try {
    // The order matters: a bad token is refused even for pictures, while pictures are served
    // before the check for a store.
    const call = toCall(request, data);
    const file = sendFile(call);
    if (file) return file;
    if (call.store === NO_STORE && !isStoreless(call.path)) return refuse(401, 'Unauthenticated.');
    const response = routes.respond(call);
    if (response) return response;
    console.warn(`No route for ${request.method} ${call.path}`);
    return refuse(404, `Not found: ${call.path}`);
  } catch (error) {
    if (error instanceof Refusal) return refuse(error.status, error.message, error.extra);
    // The query is cut from the log line, as page URLs can carry the access token there.
    console.error(`${request.method} ${request.path.split('?')[0]}`, error);
    return refuse(500, 'Terjadi kesalahan pada server');
  }
}
