import { useSelector } from 'react-redux';
import type { RootState } from '@/state';
import { isOn } from '@/utils/values';
import { DashboardNavigator } from './routes/dashboard';
import { DashboardFranchisorNavigator } from './routes/dashboardFranchisor';

/** The first screens of every feature; a franchisor's store has others. */
export function Home() {
  const isFranchisor = useSelector((state: RootState) => isOn(state.auth.store.is_franchisor));
  return isFranchisor ? <DashboardFranchisorNavigator /> : <DashboardNavigator />;
}

Home.table = DashboardNavigator.table;
