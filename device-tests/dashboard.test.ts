import { screen, within } from '@testing-library/react-native';
import { act } from 'react';
import { language } from '@/languages';
import { launchSignedIn, openRoute, press, routeView, service, settle } from './support';

test('a failed pull to refresh keeps the figures under a notice, until a retry succeeds', async () => {
  await launchSignedIn();
  await openRoute({ navigator: 'DASHBOARD_NAVIGATOR', name: 'DASHBOARD_SCREEN' });
  const [list] = routeView('DASHBOARD_SCREEN')!.findAll(({ props }) => Boolean(props.refreshControl));

  service.plan('filter_type=D', { status: 500 });
  await act(async () => void list!.props.refreshControl.props.onRefresh());
  await settle();
  expect(screen.getByText(language.modDashboard.totalSales)).toBeTruthy();

  await press(within(screen.getByTestId('reload-failed')).getByText(language.tryAgain));
  expect(screen.queryByTestId('reload-failed')).toBeNull();
});
