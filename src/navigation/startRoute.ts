import { storage } from '@/platform/storage';
import { store } from '@/state';
import type { TokenResponse } from '@/state/records';
import { messageOf } from '@/utils/values';
import { checkAuth } from './AuthService';

export type StartRoute = { name: string; params?: object };

/** Where the app opens: the intro once, then the merchant's home, or the way in. */
export async function chooseStartRoute(): Promise<StartRoute> {
  try {
    if (!(await storage.get('INTRODUCED'))) return { name: 'INTRO_SCREEN' };
  } catch (error) {
    console.log('[STORAGE]: ', messageOf(error));
    return { name: 'INTRO_SCREEN' };
  }
  if (await checkAuth().catch(() => false)) return { name: 'DASHBOARD_NAVIGATOR' };
  // Renewed, but the remembered store can't be opened here: another one may, or another account one step back.
  const tokens = store.getState().auth.stageCredential as Partial<TokenResponse>;
  const choosing = tokens?.access_token
    ? { screen: 'SELECT_STORE_SCREEN', params: tokens, initial: false }
    : undefined;
  return { name: 'AUTHENTICATION_NAVIGATOR', params: choosing };
}
