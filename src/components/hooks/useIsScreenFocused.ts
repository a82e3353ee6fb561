import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Like `useIsFocused`, but returns true outside a navigator. */
export function useIsScreenFocused() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (listener) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => ends.forEach((end) => end?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
