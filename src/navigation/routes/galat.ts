import { screen } from '../screen';
import { makeStack } from '../table';

export type GalatRoutes = { NOT_AVAILABLE_MENU_SCREEN: undefined };

/** Fallback for menu entries that have no screen. */
export const GalatNavigator = makeStack<GalatRoutes>({
  NOT_AVAILABLE_MENU_SCREEN: {
    screen: screen(() => import('@/components/feedback/NotAvailableMenu'), 'NotAvailableMenu'),
    header: 'detail',
    title: 'back',
  },
});
