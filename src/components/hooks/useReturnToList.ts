import { NavigationService, reloadList, type ScreenName, type Target } from '@/services/NavigationService';
import { useIfFocused } from './useIfFocused';

/** Returns to a drawer list after a save. The list always reloads, but only a focused screen navigates. */
export function useReturnToList(screen: ScreenName<'DASHBOARD_NAVIGATOR'>) {
  const ifFocused = useIfFocused();
  const target = { screen, params: { reload: true } } as Target<'DASHBOARD_NAVIGATOR'>;
  return () =>
    ifFocused(
      () => NavigationService.navigate('DASHBOARD_NAVIGATOR', target),
      () => reloadList(screen),
    );
}
