import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setAuthToken } from '@/services/http';
import { dispatch, store } from '@/state';
import type { StoreRecord } from '@/state/records';
import { toast } from '@/state/overlays';
import { setStore } from '@/state/setters';
import { serveFetch } from '../../../../../local-service/testing/fetch';
import { useOpenHours } from './useOpenHours';

test('a new period behind the others keeps its place, also with the hours of one that it replaces', async () => {
  jest.spyOn(toast, 'success').mockImplementation();
  const service = serveFetch();
  const shop = service.db.get('store', 101);
  service.db.insert('session', { user_id: 1, access_token: 'owner' });
  setAuthToken('owner');
  dispatch(setStore({ ...shop, role_id: 'OW' } as StoreRecord));
  const day = service.db.rows('grabperiod', shop)[3]!;
  const hours = (start: number) => ({ start_time: `${start}:00`, end_time: `${start + 1}:00` });
  day.times = [10, 12, 14].map((start) => ({ time_id: 900 + start, ...hours(start) }));

  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useOpenHours(1010), { wrapper });
  await act(async () => {});
  const { day_id, day_ids } = result.current.days.find((open) => open.day_id === day.day)!;
  await act(() =>
    result.current.set({ day_id, day_ids: [day_ids[0]!, { ...day_ids[2]!, ...hours(11) }, hours(12)] }),
  );
  expect(day.times).toMatchObject([{ time_id: 910 }, { time_id: 914, ...hours(11) }, hours(12)]);
});
