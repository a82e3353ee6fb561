import { language } from '@/languages';
import { reportUser } from '@/platform/crash';
import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { dispatch, store } from '@/state';
import { loading, toast } from '@/state/overlays';
import type { TokenResponse } from '@/state/records';
import { clearUser } from '@/state/setters';
import { readJson } from '@/utils/values';
import { config } from './config';
import { pathOf } from './endpoint';
import {
  currentSession,
  GET_REQ,
  isWebPage,
  POST_REQ,
  setAuthToken,
  type RequestResult,
  type Session,
} from './http';
import { restartAt } from './NavigationService';

export const saveRefreshToken = (token: string) => secure.set('refresh_token', JSON.stringify(token));
export const savedRefreshToken = async () => readJson<string>(await secure.get('refresh_token'));

/** Exchanges a refresh token for new ones, which the caller saves. */
export async function requestTokens(refreshToken: string | null) {
  const response = await POST_REQ(pathOf('LOGIN'), {
    client_id: config.CLIENT_ID,
    client_secret: config.CLIENT_SECRET,
    grant_type: 'refresh_token',
    scope: '',
    refresh_token: refreshToken,
  });
  const { status, data } = response;
  const isGranted = status === 200 && !data.error && Boolean(data.access_token);
  // A lost connection, a busy service or a web page says nothing about the session.
  const isAnswer = status !== false && status < 500 && status !== 429 && !isWebPage(response);
  const isRefused = isAnswer && (status >= 400 || Boolean(data.error));
  return { data, tokens: isGranted ? (data as TokenResponse) : undefined, isRefused };
}

/** Clears the session on the device and returns to sign-in. */
export function endSession() {
  restartAt('AUTHENTICATION_NAVIGATOR');
  setAuthToken();
  dispatch(clearUser());
  loading.hide();
  reportUser({});
  void secure.remove('refresh_token');
  void storage.remove('store');
}

async function renew(session: Session) {
  const { tokens, isRefused } = await requestTokens(await savedRefreshToken());
  if (tokens) session.token = tokens.access_token;
  if (session !== currentSession()) return;
  if (tokens) void saveRefreshToken(tokens.refresh_token);
  else if (isRefused) {
    endSession();
    toast.error(language.sessionEnded);
  }
}

let renewal: Promise<void> | undefined;

/** Resolves to whether the session has a newer token. Requests that are refused together share one renewal. */
async function renewToken(session: Session, refused: string) {
  if (!store.getState().auth.isAuthenticated || session !== currentSession()) return false;
  if (session.token === refused) {
    renewal ??= renew(session).finally(() => {
      renewal = undefined;
    });
    await renewal;
  }
  return session === currentSession() && session.token !== refused;
}

/** For a sign-out, which takes the refresh token along because the device has forgotten it by then. */
export async function renewEnded(session: Session, refused: string, refreshToken: string | null) {
  // It has used up the refresh token.
  await renewal;
  if (session.token !== refused) return;
  const { tokens } = await requestTokens(refreshToken);
  if (tokens) session.token = tokens.access_token;
}

/** Sends a request, and after a 401, which stores nothing, once more with a new token. */
export async function withRenewal(session: Session, request: () => Promise<RequestResult>) {
  const { token } = session;
  const response = await request();
  return response.status === 401 && (await renewToken(session, token)) ? request() : response;
}

/**
 * Renews the token if it has expired. Call it for a download or a web page, since the systems don't say that one was
 * refused. Resolves to false if the service goes on refusing the token.
 */
export async function ensureToken() {
  const { status } = await withRenewal(currentSession(), () => GET_REQ(pathOf('USER')));
  return status !== 401;
}
