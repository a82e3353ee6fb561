import type { NavigationState, PartialState } from '@react-navigation/native';
import { setAuthToken } from '@/services/http';
import { NavigationService, restartAt } from '@/services/NavigationService';
import { store } from '@/state';
import { loading } from '@/state/overlays';
import type { StoreRecord, TokenResponse } from '@/state/records';
import { wait } from '@/utils/values';
import { saveRefreshToken } from '@/services/renewal';
import { GET_USER_ACTION, isVerified } from './session';
import { mayOpen, SET_STORE_ACTION } from './stores';

/** Opens the news screen, or the verification prompt if the phone or e-mail is unverified. */
function openHome() {
  if (isVerified(store.getState().auth.user)) restartAt('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN' }, {});
  else restartAt('AUTHENTICATION_NAVIGATOR', { screen: 'CHECK_VERIFY_SCREEN' }, {});
}

type Options = {
  isNew?: boolean;
  /** Navigates afterwards; defaults to the home screen. */
  open?: () => void;
};

/**
 * Loads the user, selects the store and navigates into it. The tokens of a fresh sign-in are saved; a user
 * who is already signed in passes none.
 */
export async function enterStore(
  chosen: StoreRecord,
  tokens: Partial<TokenResponse> = {},
  { isNew = false, open = openHome }: Options = {},
) {
  if (!mayOpen(chosen)) return;
  loading.show();
  if (tokens.access_token) setAuthToken(tokens.access_token);
  const { status } = await GET_USER_ACTION();
  loading.hide();
  // A new store is entered even so: a user left on its form would create it twice.
  if (!status && !isNew) return;
  await wait(100);
  void SET_STORE_ACTION(chosen);
  if (tokens.refresh_token) void saveRefreshToken(tokens.refresh_token);
  open();
}

/**
 * Enters a store that was just created. Without its record, as after a lost response, store selection opens, where the
 * newest comes first: a user left on the form would create it twice.
 */
export async function enterNewStore(
  created: StoreRecord | null | undefined,
  tokens: Partial<TokenResponse> = {},
  open?: () => void,
) {
  if (created?.url_id) await enterStore(created, tokens, { isNew: true, open });
  else restartAt('AUTHENTICATION_NAVIGATOR', { screen: 'SELECT_STORE_SCREEN', params: tokens }, {});
}

/** The drawer's current screen, once the user has moved in it. Its route's params only tell how it was entered. */
function openFeature(state?: NavigationState | PartialState<NavigationState>) {
  if (state?.type !== 'drawer') return undefined;
  const visits = (state.history as { type: string }[]).filter(({ type }) => type === 'route');
  const current = state.routes[state.index ?? 0];
  return visits.length > 1 ? { screen: current?.name, params: current?.params } : undefined;
}

/**
 * Selects another store and remounts the current route in it, without a transition. The overlay ends on a timer:
 * screens wait for their own data and rights, and the reads report their own failures.
 */
export function switchStore(chosen: StoreRecord) {
  const route = NavigationService.getRootState()?.routes.at(-1);
  // Not `afterDialog`, which would pin these reads to the store that is being left.
  setTimeout(() => {
    loading.show();
    void GET_USER_ACTION();
    void SET_STORE_ACTION(chosen);
    if (!route) return;
    const params = { ...route.params, ...openFeature(route.state), animationDisabled: true };
    NavigationService.reset({ index: 0, routes: [{ name: route.name, params }] });
  }, 450);
  setTimeout(loading.hide, 1500);
}
