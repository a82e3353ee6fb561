import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { storage } from '@/platform/storage';
import { dispatch, store } from '@/state';
import { info } from '@/state/overlays';
import type { CampaignRecord, StoreRecord } from '@/state/records';
import { clearUser, setStore } from '@/state/setters';
import { ModalInfo } from './ModalInfo';

let mockClose = () => {};
jest.mock('../cards/ContentCampaign', () => ({
  ContentCampaign: (props: { onClose: () => void }) => {
    mockClose = props.onClose;
    return null;
  },
}));

const campaign = (id: number, more: Partial<CampaignRecord> = {}): CampaignRecord => ({
  id,
  status: 'O',
  end_date: '2999-12-31',
  ...more,
});
const none = { x: 0, y: 0, top: 0, bottom: 0, left: 0, right: 0 };
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isOpen = () => screen.queryByTestId('ModalInfo') !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.set('c1', '3');
  await storage.set('c2', '1');
  dispatch(setStore({ url_id: 'kopi' } as StoreRecord));
  await render(
    <SafeAreaProvider initialMetrics={{ frame: { ...none, width: 390, height: 844 }, insets: none }}>
      <Provider store={store}>
        <ModalInfo />
      </Provider>
    </SafeAreaProvider>,
  );
});
afterEach(async () => {
  await act(ModalInfo.hide);
  jest.useRealTimers();
});

test('campaigns open one after the other, each after its delay', async () => {
  const second = campaign(2, { is_delay: 1, delay_duration: 5, is_repeat: 1, module_visit_count: 1 });
  await act(() => ModalInfo.show({ type: 'CM', data: [campaign(1), second] }));
  await pass(900);
  expect(isOpen()).toBe(false);
  await pass(200);
  expect(isOpen()).toBe(true);
  expect([await storage.get('c1'), await storage.get('bc1')]).toEqual([null, '1']);

  await act(() => mockClose());
  await pass(1500 + 4900);
  expect(isOpen()).toBe(false);
  await pass(200);
  expect(isOpen()).toBe(true);
  expect([await storage.get('c2'), await storage.get('bc2')]).toEqual(['1', null]);

  await act(() => mockClose());
  await pass(10_000);
  expect(isOpen()).toBe(false);
});

test('a campaign that waits lets the version dialog open first', async () => {
  await act(() => ModalInfo.show({ type: 'CM', data: [campaign(4, { is_delay: 1, delay_duration: 60 })] }));
  await act(() => ModalInfo.show({ type: 'NV', data: { store_version: '9.0.0' } }));
  expect(screen.getByText(/9\.0\.0/)).toBeTruthy();
  await pass(60_000);
  await act(info.close);
  await pass(1000);
  expect(isOpen()).toBe(false);
  await pass(60_000);
  expect(isOpen()).toBe(true);
});

test('no campaign opens after the user has signed out', async () => {
  await act(() => ModalInfo.show({ type: 'CM', data: [campaign(3)] }));
  await act(() => void dispatch(clearUser()));
  await pass(5000);
  expect(isOpen()).toBe(false);
});
