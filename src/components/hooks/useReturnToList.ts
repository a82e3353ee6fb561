import { NavigationService, type ScreenName, type Target } from '@/services/NavigationService';
import { useCloseWhenFocused } from './useCloseWhenFocused';

/** Returns to a drawer list after a save, once this screen is focused. `tab` opens one of its tabs. */
export function useReturnToList(screen: ScreenName<'DASHBOARD_NAVIGATOR'>, tab?: string) {
  const closeWhenFocused = useCloseWhenFocused();
  return () =>
    closeWhenFocused(() =>
      NavigationService.navigate('DASHBOARD_NAVIGATOR', {
        screen,
        params: tab && { screen: tab },
      } as Target<'DASHBOARD_NAVIGATOR'>),
    );
}
