import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { watchConnection } from '@/platform/connectivity';
import { NavigationService } from '@/services/NavigationService';

const OFFLINE = 'NO_INTERNET_SCREEN';

function show(connected: boolean) {
  const state = NavigationService.getRootState();
  if (!state) return;
  const routes = state.routes.filter(({ name }) => name !== OFFLINE);
  const isShown = routes.length < state.routes.length;
  if (!connected && !isShown) NavigationService.navigate(OFFLINE);
  // Not `goBack`: a notification may have opened another screen over it.
  if (connected && isShown)
    NavigationService.dispatch({
      ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
      target: state.key,
    });
}

/** Opens the offline screen when the connection goes, and takes it away when it is back. */
export function useConnection(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return undefined;
    return watchConnection((connected) => {
      if (NavigationService.isReady()) setTimeout(() => show(connected), 500);
    });
  }, [isReady]);
}
