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

const OPEN_BY_THEMSELVES = ['NO_INTERNET_SCREEN', 'CSAT_SCREEN', 'NETPROMOTOR_SCREEN', 'CHECK_VERIFY_SCREEN'];

const isInterrupted = () =>
  NavigationService.isReady() && OPEN_BY_THEMSELVES.includes(NavigationService.getCurrentRoute()?.name ?? '');

/** Also true while a screen covers this one that the user hasn't opened: he hasn't left it. */
export const useIsScreenInUse = () =>
  useFocusState((navigation) => navigation.isFocused() || isInterrupted());
