import { NavigationService, type ScreenName, type Target } from '@/services/NavigationService';
import { useCloseWhenFocused } from './useCloseWhenFocused';

/** Returns to a drawer list after a save, once this screen is focused. */
export function useReturnToList(screen: ScreenName<'DASHBOARD_NAVIGATOR'>) {
  const closeWhenFocused = useCloseWhenFocused();
  return () =>
    closeWhenFocused(() =>
      NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen } as Target<'DASHBOARD_NAVIGATOR'>),
    );
}
