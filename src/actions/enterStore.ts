import { setAuthToken } from '@/services/http';
import { NavigationService, restartAt } from '@/services/NavigationService';
import { loading } from '@/state/overlays';
import type { StoreRecord, TokenResponse } from '@/state/records';
import { wait } from '@/utils/values';
import { GET_USER_ACTION, isVerified, saveRefreshToken } from './session';
import { mayOpen, SET_STORE_ACTION } from './stores';

/**
 * The way from a fresh sign-in into a store: reads the user, makes the store the current one, remembers the
 * session, and opens the news, or the verification prompt while the phone or the e-mail waits for it.
 */
export async function enterStore(chosen: StoreRecord, tokens: Partial<TokenResponse>) {
  if (!mayOpen(chosen)) return;
  loading.show();
  if (tokens.access_token) setAuthToken(tokens.access_token);
  const user = await GET_USER_ACTION();
  loading.hide();
  if (!user.status) return;
  await wait(100);
  void SET_STORE_ACTION(chosen);
  if (tokens.refresh_token) void saveRefreshToken(tokens.refresh_token);
  if (isVerified(user.data)) restartAt('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN' }, {});
  else NavigationService.navigate('AUTHENTICATION_NAVIGATOR', { screen: 'CHECK_VERIFY_SCREEN' });
}
