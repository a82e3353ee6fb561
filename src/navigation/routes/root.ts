import { OfflineScreen } from '../OfflineScreen';
import type { RootScreen } from '@/services/NavigationService';
import { screen, type Screen } from '../screen';

export const rootScreens: Record<RootScreen, Screen> = {
  INTRO_SCREEN: screen(() => import('@/modules/authentication/Intro'), 'Intro'),
  CSAT_SCREEN: screen(() => import('@/modules/home/surveys/CSAT'), 'CSAT'),
  NETPROMOTOR_SCREEN: screen(() => import('@/modules/home/surveys/NetPromotor'), 'NetPromotor'),
  // Not lazy: its code could not be fetched while offline.
  NO_INTERNET_SCREEN: screen(async () => ({ OfflineScreen }), 'OfflineScreen'),
};
