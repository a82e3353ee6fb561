import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { language } from '@/languages';
import { store } from '@/state';
import { InputDateRange } from './InputDateRange';
import { LAST_7_DAYS, TODAY } from './periods';
import { usePeriod } from './usePeriod';

// Friday evening.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 30, 22) }));
afterEach(() => jest.useRealTimers());

function Report({ preset = TODAY }) {
  const { range, field } = usePeriod(preset);
  return (
    <>
      <Text testID="asked">{`${range.startDate} to ${range.endDate}`}</Text>
      <InputDateRange type={1} {...field} />
    </>
  );
}
const asked = () => screen.getByTestId('asked').props.children;
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
async function show(preset?: number) {
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <Report preset={preset} />
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => undefined);
}
const wait = (hours: number) => act(() => jest.advanceTimersByTime(hours * 3_600_000));

test('a preset moves on at midnight', async () => {
  await show();
  fireEvent.press(screen.getByTestId('previous_period'));
  fireEvent.press(screen.getByTestId('next_period'));
  expect(asked()).toBe('2026-01-30 to 2026-01-30');
  wait(3);
  expect(asked()).toBe('2026-01-31 to 2026-01-31');
  wait(24);
  expect(asked()).toBe('2026-02-01 to 2026-02-01');
});

test('a preset moves on when the app comes back to the front', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await show(LAST_7_DAYS);
  // The timers of an app in the background don't run.
  jest.setSystemTime(new Date(2026, 1, 2, 8));
  act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(asked()).toBe('2026-01-26 to 2026-02-01');
});

test('dates that were moved stay, and can be moved on to the new day', async () => {
  await show();
  fireEvent.press(screen.getByTestId('previous_period'));
  wait(24);
  expect(asked()).toBe('2026-01-29 to 2026-01-29');
  fireEvent.press(screen.getByTestId('next_period'));
  fireEvent.press(screen.getByTestId('next_period'));
  expect(asked()).toBe('2026-01-31 to 2026-01-31');
});

test('a preset that was tapped in the sheet counts only once it is applied', async () => {
  await show();
  const tap = (close: () => void) => {
    fireEvent.press(screen.getByText(/^\d\d \S+ 2026$/));
    fireEvent.press(screen.getByText(language.thisMonth));
    close();
    wait(1 / 3600);
  };
  tap(() => fireEvent.press(screen.getByTestId('cancel')));
  fireEvent.press(screen.getByTestId('previous_period'));
  expect(asked()).toBe('2026-01-29 to 2026-01-29');
  tap(() => fireEvent.press(screen.getByText(language.apply)));
  wait(48);
  expect(asked()).toBe('2026-02-01 to 2026-02-28');
});
