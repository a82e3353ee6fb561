import { useEffect } from 'react';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { DashboardNavigator } from './routes/dashboard';
import { DashboardFranchisorNavigator } from './routes/dashboardFranchisor';

/** Nearly every feature needs the actions: evaluate them after the first screen shows and before one is opened. */
function preloadActions() {
  const timer = setTimeout(() => void import('@/actions/ServiceFacade'), 100);
  return () => clearTimeout(timer);
}

export function Home() {
  const isFranchisor = isOn(useSelectedStore().is_franchisor);
  useEffect(() => preloadActions(), []);
  return isFranchisor ? <DashboardFranchisorNavigator /> : <DashboardNavigator />;
}

Home.table = DashboardNavigator.table;
