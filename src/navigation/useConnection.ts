import { useEffect } from 'react';
import { watchConnection } from '@/platform/connectivity';
import { NavigationService } from '@/services/NavigationService';

const OFFLINE = 'NO_INTERNET_SCREEN';

/** Opens the offline screen when the connection goes, and takes it away when it is back. */
export function useConnection(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return undefined;
    return watchConnection((connected) => {
      if (!NavigationService.isReady()) return;
      setTimeout(() => {
        const isShown = NavigationService.getCurrentRoute()?.name === OFFLINE;
        if (connected && isShown) NavigationService.goBack();
        else if (!connected && !isShown) NavigationService.navigate(OFFLINE);
      }, 500);
    });
  }, [isReady]);
}
