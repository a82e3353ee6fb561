import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { dispatch, store } from '@/state';
import type { StoreRecord } from '@/state/records';
import { clearUser, setStore, setStoreInfo } from '@/state/setters';
import { ModalUserExperience } from './ModalUserExperience';
import { ModalUserSatisfaction } from './ModalUserSatisfaction';

let mockCanTake = true;
const mockSent: unknown[] = [];
jest.mock('@/actions/tracking', () => ({
  CHECK_USER_SATISFACTION_ACTION: async () => ({ status: true, data: { can_take_survey: mockCanTake } }),
  TRACK_USER_EXPERIENCE_ACTION: async (body: unknown) => mockSent.push(body),
}));
jest.mock('../media/LottieAnimation', () => ({ LottieAnimation: () => null }));

const none = { x: 0, y: 0, top: 0, bottom: 0, left: 0, right: 0 };
const shop = (more: object) => ({ url_id: 'kopi', role_id: 'OW', ...more }) as StoreRecord;
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const isOpen = (name: string) => screen.queryByTestId(name) !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <SafeAreaProvider initialMetrics={{ frame: { ...none, width: 390, height: 844 }, insets: none }}>
      <Provider store={store}>
        <ModalUserExperience />
        <ModalUserSatisfaction />
      </Provider>
    </SafeAreaProvider>,
  );
});
afterEach(async () => {
  await act(() => {
    ModalUserExperience.hide();
    ModalUserSatisfaction.hide();
    dispatch(clearUser());
  });
  jest.useRealTimers();
});

test('a reload of the settings neither asks again nor goes back to the first question', async () => {
  const load = () => act(() => void dispatch(setStoreInfo({ csi_status: 1 })));
  await act(() => void dispatch(setStore(shop({ role_id: 'ST' }))));
  await load();
  await pass(14);
  expect(isOpen('ModalUserExperience')).toBe(false);
  await pass(2);
  await fireEvent.press(screen.getByText('Just as I expected'));
  await act(async () => void (await fireEvent.press(screen.getByText('Next'))));
  await pass(1);
  expect(mockSent).toEqual([{ question_no: 1, reply_id: 1 }]);
  await load();
  await pass(20);
  expect(screen.queryByText('Just as I expected')).toBeNull();
  await act(ModalUserExperience.hide);
  await load();
  await pass(20);
  expect(isOpen('ModalUserExperience')).toBe(false);
});

test('no survey opens after the user has signed out', async () => {
  await act(() => void dispatch(setStore(shop({ created_time: `${daysAgo(90)} 10:00:00` }))));
  await act(() => void dispatch(setStoreInfo({ csi_status: 1 })));
  await pass(5);
  await act(() => void dispatch(clearUser()));
  await pass(60);
  expect([isOpen('ModalUserExperience'), isOpen('ModalUserSatisfaction')]).toEqual([false, false]);
});

test('an open survey closes on sign-out, and is not shown to the next user', async () => {
  await act(() => void dispatch(setStore(shop({}))));
  await act(ModalUserSatisfaction.show);
  await act(() => void dispatch(clearUser()));
  await pass(1);
  expect(isOpen('ModalUserSatisfaction')).toBe(false);
});

test.each([
  ['the owner of an older store', { created_time: `${daysAgo(90)} 10:00:00` }, true, true],
  ['the owner of a store of seven weeks', { created_time: `${daysAgo(50)} 10:00:00` }, true, false],
  ['an employee', { role_id: 'ST', created_time: `${daysAgo(90)} 10:00:00` }, true, false],
  ['an owner who has answered', { created_time: `${daysAgo(90)} 10:00:00` }, false, false],
  ['the owner of a store of unknown age', {}, true, false],
])('offers the satisfaction survey: %s', async (_who, record, due, isAsked) => {
  mockCanTake = due;
  await act(() => void dispatch(setStore(shop(record))));
  await pass(11);
  expect(isOpen('ModalUserSatisfaction')).toBe(isAsked);
});
