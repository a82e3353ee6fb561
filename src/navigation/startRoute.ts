import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { store } from '@/state';
import type { TokenResponse } from '@/state/records';
import { messageOf } from '@/utils/values';
import { checkAuth } from './AuthService';

export type StartRoute = { name: string; params?: object };

/**
 * The intro on first launch; after that the dashboard, or sign-in if there is no session. Undefined if the service
 * couldn't be asked for one.
 */
export async function chooseStartRoute(): Promise<StartRoute | undefined> {
  try {
    if (!(await storage.get('INTRODUCED'))) {
      // iOS keeps the keychain of a deleted app, and with it the session of whoever used the phone before.
      await secure.remove('refresh_token');
      return { name: 'INTRO_SCREEN' };
    }
  } catch (error) {
    console.log('[STORAGE]: ', messageOf(error));
    return { name: 'INTRO_SCREEN' };
  }
  const isSignedIn = await checkAuth().catch(() => false);
  if (isSignedIn === undefined) return undefined;
  if (isSignedIn) return { name: 'DASHBOARD_NAVIGATOR' };
  // If the session was refreshed but its store can't be opened, show the store picker with sign-in below it.
  const tokens = store.getState().auth.stageCredential as Partial<TokenResponse>;
  const choosing = tokens?.access_token
    ? { screen: 'SELECT_STORE_SCREEN', params: tokens, initial: false }
    : undefined;
  return { name: 'AUTHENTICATION_NAVIGATOR', params: choosing };
}
