import { useEffect } from 'react';
import { onBackKey } from '@/platform/backKey';
import { NavigationService } from '@/services/NavigationService';

/** The back key goes back one screen; dialogs, which listen later, are asked first. */
export function useBackKey() {
  useEffect(
    () =>
      onBackKey(() => {
        if (!NavigationService.isReady() || !NavigationService.canGoBack()) return false;
        NavigationService.goBack();
        return true;
      }),
    [],
  );
}
