import type { AuthenticationRoutes } from './routes/authentication';
import type { DashboardRoutes } from './routes/dashboard';
import type { GalatRoutes } from './routes/galat';

declare module '@/services/NavigationService' {
  interface Navigators {
    AUTHENTICATION_NAVIGATOR: AuthenticationRoutes;
    DASHBOARD_NAVIGATOR: DashboardRoutes;
    GALAT_NAVIGATOR: GalatRoutes;
  }
}
