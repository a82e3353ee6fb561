import type { RootScreen } from '@/services/NavigationService';
import { later, screen, type Screen } from '../screen';

/** The screens that stand in the root stack itself. */
export const rootScreens: Record<RootScreen, Screen> = {
  INTRO_SCREEN: screen(() => import('@/modules/authentication/Intro'), 'Intro'),
  CSAT_SCREEN: later,
  NETPROMOTOR_SCREEN: later,
  NO_INTERNET_SCREEN: screen(() => import('@/components/views/NoInternet'), 'NoInternet'),
};
