import { OfflineScreen } from '../OfflineScreen';
import type { RootScreen } from '@/services/NavigationService';
import { screen, type Screen } from '../screen';

/** The screens that stand in the root stack itself. */
export const rootScreens: Record<RootScreen, Screen> = {
  INTRO_SCREEN: screen(() => import('@/modules/authentication/Intro'), 'Intro'),
  CSAT_SCREEN: screen(() => import('@/modules/home/surveys/CSAT'), 'CSAT'),
  NETPROMOTOR_SCREEN: screen(() => import('@/modules/home/surveys/NetPromotor'), 'NetPromotor'),
  // There from the start: it could not be fetched when it is needed.
  NO_INTERNET_SCREEN: screen(async () => ({ OfflineScreen }), 'OfflineScreen'),
};
