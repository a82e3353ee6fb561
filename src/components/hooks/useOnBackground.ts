import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** For what a timer would do later: Android stops the timers of an app in the background. */
export function useOnBackground(run: () => unknown) {
  const onBackground = useEffectEvent(run);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'background') void onBackground();
    });
    return () => listener.remove();
  }, []);
}
