import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef, NavigationService } from '@/services/NavigationService';

type State = NavigationState | PartialState<NavigationState>;

const shows = (state: State | undefined, key: string): boolean => {
  const route = state?.routes[state.index ?? 0];
  return route !== undefined && (route.key === key || shows(route.state, key));
};

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);

/**
 * Whether the user is still at this tab or menu entry. Unlike the focus, it stays while something covers them, such as
 * the offline screen or an order that a message has opened.
 */
export function useIsCurrentEntry() {
  const { key } = useRoute();
  return useSyncExternalStore(subscribe, () => {
    const root = NavigationService.isReady() ? NavigationService.getRootState() : undefined;
    return !root || root.routes.some((route) => route.key === key || shows(route.state, key));
  });
}
