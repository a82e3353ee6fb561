import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { DashboardNavigator } from './routes/dashboard';
import { DashboardFranchisorNavigator } from './routes/dashboardFranchisor';

export function Home() {
  const isFranchisor = isOn(useSelectedStore().is_franchisor);
  return isFranchisor ? <DashboardFranchisorNavigator /> : <DashboardNavigator />;
}

Home.table = DashboardNavigator.table;
