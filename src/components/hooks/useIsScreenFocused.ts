import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { NavigationService } from '@/services/NavigationService';

type Navigation = { isFocused(): boolean };

function useFocusState(read: (navigation: Navigation) => boolean) {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (listener) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => ends.forEach((end) => end?.());
    },
    () => !navigation || read(navigation),
  );
}

/** Like `useIsFocused`, but returns true outside a navigator. */
export const useIsScreenFocused = () => useFocusState((navigation) => navigation.isFocused());

/** What opens without the user's doing, or from a message that he has tapped. */
const INTERRUPTIONS = [
  'NO_INTERNET_SCREEN',
  'CSAT_SCREEN',
  'NETPROMOTOR_SCREEN',
  'CHECK_VERIFY_SCREEN',
  'DETAIL_ORDER_SCREEN',
  'NEWS_SCREEN',
];

function isInterrupted() {
  if (!NavigationService.isReady()) return false;
  const { name = '', params } = NavigationService.getCurrentRoute() ?? {};
  // A navigator that is still loading names its screen in its params.
  const { screen = name } = (params ?? {}) as { screen?: string };
  return INTERRUPTIONS.includes(screen);
}

/** Like `useIsScreenFocused`, but stays true through an interruption: the user hasn't left the screen. */
export const useIsScreenInUse = () =>
  useFocusState((navigation) => navigation.isFocused() || isInterrupted());
