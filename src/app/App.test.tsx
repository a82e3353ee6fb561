import { act, render, screen } from '@testing-library/react-native';
import { useFonts } from 'expo-font';
import { hideAsync } from 'expo-splash-screen';
import { App } from './App';

jest.mock('expo-font', () => ({ useFonts: jest.fn() }));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => undefined,
  hideAsync: jest.fn(async () => undefined),
}));
jest.mock('@/navigation/RootNavigator', () => ({ RootNavigator: () => null }));

test.each<[string, ReturnType<typeof useFonts>]>([
  ['have come', [true, null]],
  ['have failed', [false, new Error('broken')]],
])('a device keeps its splash screen and renders nothing until the fonts %s', async (_case, outcome) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(hideAsync).mockClear();
  jest.mocked(useFonts).mockReturnValue([false, null]);
  render(<App />);
  await act(() => new Promise<void>((done) => setTimeout(done, 20)));
  expect(screen.toJSON()).toBeNull();
  expect(hideAsync).not.toHaveBeenCalled();

  jest.mocked(useFonts).mockReturnValue(outcome);
  screen.rerender(<App />);
  expect(screen.toJSON()).not.toBeNull();
  expect(hideAsync).toHaveBeenCalledTimes(1);
});
