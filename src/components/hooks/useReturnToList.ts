import { NavigationService, reloadList, type ScreenName, type Target } from '@/services/NavigationService';
import { useCloseWhenFocused } from './useCloseWhenFocused';
import { useIfFocused } from './useIfFocused';

/** Returns to a drawer list after a save. The list always reloads, but only a focused screen navigates. */
export function useReturnToList(screen: ScreenName<'DASHBOARD_NAVIGATOR'>) {
  const ifFocused = useIfFocused();
  const closeWhenFocused = useCloseWhenFocused();
  const target = { screen, params: { reload: true } } as Target<'DASHBOARD_NAVIGATOR'>;
  const toList = () => NavigationService.navigate('DASHBOARD_NAVIGATOR', target);
  return () =>
    ifFocused(toList, () => {
      reloadList(screen);
      closeWhenFocused(toList);
    });
}
