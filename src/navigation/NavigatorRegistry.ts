import { screen } from './screen';

/** Every navigator by its name in the root stack. Each loads with its whole table when it is first opened. */
export const NavigatorRegistry = {
  AUTHENTICATION_NAVIGATOR: screen(() => import('./routes/authentication'), 'AuthenticationNavigator'),
  DASHBOARD_NAVIGATOR: screen(() => import('./routes/dashboard'), 'DashboardNavigator'),
  GALAT_NAVIGATOR: screen(() => import('./routes/galat'), 'GalatNavigator'),
};
