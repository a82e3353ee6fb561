import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { FormScreen } from '../forms/FormScreen';
import { Overlays } from './Overlays';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

test('a form sends what was confirmed, and blocks input until it does', async () => {
  const send = jest.fn(async (_amount: number) => ({ status: false }));
  const withdrawal = (amount: number) => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <Overlays>
          <NavigationContainer>
            <FormScreen question={`Withdraw ${amount}?`} onSave={() => send(amount)}>
              {null}
            </FormScreen>
          </NavigationContainer>
        </Overlays>
      </SafeAreaProvider>
    </Provider>
  );
  render(withdrawal(100_000));
  fireEvent.press(screen.getByText('Save'));
  await pass(400);
  fireEvent.press(screen.getByText('Confirm'));

  await pass(400);
  screen.rerender(withdrawal(1_248_500));
  expect(screen.getByTestId('InputShield')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();

  await pass(200);
  expect(send.mock.calls).toEqual([[100_000]]);
  expect(screen.queryByTestId('InputShield')).toBeNull();
});
