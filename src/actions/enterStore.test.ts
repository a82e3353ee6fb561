import { NavigationService } from '@/services/NavigationService';
import { store } from '@/state';
import { loading } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { serveFetch } from '../../local-service/testing/fetch';
import { switchStore } from './enterStore';

const service = serveFetch();

test('a switch remounts the current route in the other store, under the busy overlay', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  const reset = jest.spyOn(NavigationService, 'reset').mockImplementation();
  const routes = [
    { name: 'INTRO_SCREEN' },
    { name: 'DASHBOARD_NAVIGATOR', params: { screen: 'SALES_SCREEN' } },
  ];
  jest.spyOn(NavigationService, 'getRootState').mockReturnValue({ routes } as never);
  switchStore(service.db.get('store', 102) as StoreRecord);
  jest.advanceTimersByTime(449);
  expect([loading.get(), reset.mock.calls.length]).toEqual([false, 0]);
  jest.advanceTimersByTime(1);
  expect(loading.get()).toBe(true);
  expect(store.getState().auth.store.store_id).toBe(102);
  expect(reset).toHaveBeenCalledWith({
    index: 0,
    routes: [{ name: 'DASHBOARD_NAVIGATOR', params: { screen: 'SALES_SCREEN', animationDisabled: true } }],
  });
  jest.advanceTimersByTime(1050);
  expect(loading.get()).toBe(false);
});
