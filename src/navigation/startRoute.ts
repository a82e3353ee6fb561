import { REFRESH_TOKEN_ACTION } from '@/actions/session';
import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { store } from '@/state';
import type { TokenResponse } from '@/state/records';

/** Renews the session that the device remembers; says whether a store is open afterwards. */
export async function checkAuth() {
  const remembered = await secure.get('refresh_token');
  console.log('[CHECK AUTH] ...');
  return remembered ? REFRESH_TOKEN_ACTION() : false;
}

export type StartRoute = { name: string; params?: object };

/** Where the app opens: the intro once, then the merchant's home, or the way in. */
export async function chooseStartRoute(): Promise<StartRoute> {
  try {
    if (!(await storage.get('INTRODUCED'))) return { name: 'INTRO_SCREEN' };
  } catch (error) {
    console.log('[STORAGE]: ', error instanceof Error ? error.message : String(error));
    return { name: 'INTRO_SCREEN' };
  }
  if (await checkAuth().catch(() => false)) return { name: 'DASHBOARD_NAVIGATOR' };
  // Renewed, but the remembered store can't be opened here: another one may.
  const tokens = store.getState().auth.stageCredential as Partial<TokenResponse>;
  const choosing = tokens?.access_token ? { screen: 'SELECT_STORE_SCREEN', params: tokens } : undefined;
  return { name: 'AUTHENTICATION_NAVIGATOR', params: choosing };
}
