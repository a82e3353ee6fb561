import type { Row } from '../engine/types';
import { handle, type Database, type ServiceResponse } from '../handle';
import { seed } from '../seed';
import { PASSWORD } from '../seed/users';

/** The frozen clock of the tests. */
export const NOW = new Date('2026-03-18T14:00:00');

export const CLIENT = { client_id: '2', client_secret: 'c'.repeat(40) };

type Send = (method: string, path: string, body?: unknown) => ServiceResponse & { body: any };

/** Sends requests without the store prefix, as before sign-in. */
export const outside =
  (data: Database, token = ''): Send =>
  (method, path, body) =>
    handle({ method, path, body, headers: { authorization: token && `Bearer ${token}` } }, data) as never;

export function signIn(data: Database, email = 'owner@zemtak.test', password = PASSWORD): Row {
  const { body } = outside(data)('POST', '/api/admin/v1/id/login', {
    ...CLIENT,
    grant_type: 'password',
    username: email,
    password,
  });
  return body;
}

/** Sends requests as a signed-in user of a store. */
export function client(store = 'kopi-senja', data = seed(NOW), email?: string) {
  const send = outside(data, signIn(data, email).access_token);
  return {
    data,
    send: ((method, path, body) => send(method, `/api/${store}/admin/v1/en${path}`, body)) as Send,
    /** Returns the response's `data`; throws unless the status is 200. */
    ask(method: string, path: string, body?: unknown): any {
      const response = send(method, `/api/${store}/admin/v1/en${path}`, body);
      if (response.status !== 200)
        throw new Error(`${method} ${path}: ${response.status} ${JSON.stringify(response.body)}`);
      return response.body.data;
    },
  };
}
