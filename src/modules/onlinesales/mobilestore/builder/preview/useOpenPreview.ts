import { GET_PREVIEW_MOBILE_STORE_ACTION } from '@/actions/ServiceFacade';
import { useSingleFlight, useStack } from '@/components/SharedComponents';
import type { ScreenParams } from '@/services/NavigationService';

/** Loads the home page's content, then opens the preview. */
export function useOpenPreview() {
  const stack = useStack('MOBILE_STORE_NAVIGATOR');
  const [open] = useSingleFlight(
    async (look: ScreenParams<'MOBILE_STORE_NAVIGATOR', 'PREVIEW_THEME_MOBILE_STORE_SCREEN'>) => {
      const { status } = await GET_PREVIEW_MOBILE_STORE_ACTION();
      if (status) stack.navigate('PREVIEW_THEME_MOBILE_STORE_SCREEN', look);
    },
  );
  return open;
}
