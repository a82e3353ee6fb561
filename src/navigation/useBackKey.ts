import { useEffect } from 'react';
import { onBackKey } from '@/platform/backKey';
import { NavigationService } from '@/services/NavigationService';

/** The back key pops one screen. Dialogs subscribe later, so they handle it first. */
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
