import { NavigationService } from '@/services/NavigationService';
import { loading } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { GET_USER_ACTION } from './session';
import { SET_STORE_ACTION } from './stores';

/**
 * Makes another store the current one and starts the user's place in the app anew, without a transition.
 * The overlay covers the first reads; it ends by the clock, as they report their own failures.
 */
export function switchStore(chosen: StoreRecord) {
  const root = NavigationService.getRootState();
  const route = root?.routes.at(-1);
  setTimeout(() => {
    loading.show();
    void GET_USER_ACTION();
    void SET_STORE_ACTION(chosen);
    if (!route) return;
    const params = { ...route.params, animationDisabled: true };
    NavigationService.reset({ index: 0, routes: [{ name: route.name, params }] });
  }, 450);
  setTimeout(loading.hide, 1500);
}
