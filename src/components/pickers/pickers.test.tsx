import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactElement, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { store } from '@/state';
import { PickField } from './PickField';
import type { Pickable } from './picks';
import { FindField } from './FindField';
import { FindMany } from './FindMany';
import { ToastLayer } from '../overlays/Toasts';
import { LookupField } from './LookupField';

jest.mock('../overlays/Floating', () => ({
  Floating: ({ children }: { children: ReactNode }) => children,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const framed = (content: ReactElement) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={metrics}>
      {content}
      <ToastLayer />
    </SafeAreaProvider>
  </Provider>
);
async function settle() {
  await act(() => jest.advanceTimersByTimeAsync(1100));
  await act(() => jest.advanceTimersByTimeAsync(1100));
}
const listOf = <Row,>(data: Row[], status = true) => ({ status, data, meta: {} }) as ListResult<Row>;

describe('FindField', () => {
  const names = ['Aceh Gayo', 'Espresso', 'Espresso Dingin'];
  const makeRead = () =>
    jest.fn(async ({ search = '' }: ListQuery) =>
      listOf(names.filter((name) => name.includes(`${search}`)).map((name) => ({ name }))),
    );

  async function show(read: ReturnType<typeof makeRead>, searchOnMount?: boolean) {
    const props = { read, searchOnMount, onPick: jest.fn() };
    render(framed(<FindField title="Produk" textOf={({ name }) => name} {...props} />));
    await settle();
    fireEvent(screen.getByLabelText('Produk'), 'focus');
    await settle();
  }

  test('can wait for typing, and keeps its matches after a pick', async () => {
    const read = makeRead();
    await show(read, false);
    fireEvent.changeText(screen.getByLabelText('Produk'), 'Esp');
    await settle();
    fireEvent.press(screen.getByText('Espresso'));
    await settle();
    expect(read.mock.calls.map(([{ search }]) => search)).toEqual(['Esp']);
    expect(screen.getByText('Espresso Dingin')).toBeTruthy();
  });

  test('shows a failed search while it is focused, and retries', async () => {
    await show(makeRead().mockResolvedValueOnce(listOf([], false)));
    expect(screen.getByText(language.loadFailed)).toBeTruthy();
    fireEvent.press(screen.getByLabelText(language.tryAgain));
    await settle();
    expect(screen.getByText('Aceh Gayo')).toBeTruthy();
  });
});

test('a tap through a list that is coming up removes nothing that was picked', async () => {
  const onPick = jest.fn();
  const picked = [{ id: 1, name: 'Teh' }];
  const read = async () => listOf([{ id: 2, name: 'Kopi' }]);
  const textOf = ({ name }: { name: string }) => name;
  render(framed(<FindMany title="Produk" read={read} textOf={textOf} picked={picked} onPick={onPick} />));
  const field = screen.getByLabelText('Produk');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'Ko');
  await act(() => jest.advanceTimersByTimeAsync(350));
  screen.getByText('Kopi');
  const remove = () => fireEvent.press(screen.getByLabelText(`${language.delete} Teh`));
  // It went down before the list took taps.
  await act(() => jest.advanceTimersByTimeAsync(400));
  remove();
  expect(onPick).not.toHaveBeenCalled();
  await settle();
  remove();
  expect(onPick).toHaveBeenCalledWith([]);
});

test('PickField applies a pick at once, also of a record with only a product_id and a title', async () => {
  const onPick = jest.fn();
  const [kopi, teh] = [
    { product_id: 1, title: 'Kopi' },
    { product_id: 2, title: 'Teh' },
  ];
  function Form() {
    const [picked, setPicked] = useState<Pickable[]>([kopi]);
    const pick = (next: Pickable[]) => {
      onPick(next);
      setPicked(next);
    };
    return (
      <PickField<Pickable>
        title="Produk"
        placeholder="Pilih"
        action={async () => listOf([teh])}
        picked={picked}
        onPick={pick}
      />
    );
  }
  render(framed(<Form />));
  fireEvent.press(screen.getByLabelText(/^Produk/));
  await settle();
  fireEvent.changeText(screen.getByLabelText('Search'), 'te');
  await settle();
  fireEvent.press(screen.getByText('Teh'));
  fireEvent.press(screen.getByTestId('back'));
  await settle();
  fireEvent.press(screen.getByLabelText(/Kopi/));
  expect(onPick.mock.calls).toEqual([[[kopi, teh]], [[teh]]]);
});

test.each([3, 12])('LookupField with %i rows forgets its search when it closes', async (count) => {
  let answer = (_rows: ListResult<{ id: number; name: string }>) => {};
  const types = Array.from({ length: count }, (_, id) => ({ id, name: ['Grosir', 'Retail'][id] ?? `${id}` }));
  render(
    framed(
      <LookupField<(typeof types)[number]>
        title="Tipe"
        read={() => new Promise((resolve) => (answer = resolve))}
        textOf={({ name }) => name}
        onChange={jest.fn()}
      />,
    ),
  );
  fireEvent.press(screen.getByLabelText(/^Tipe/));
  await settle();
  fireEvent.changeText(screen.getByTestId('search'), 'gro');
  answer(listOf(types));
  await settle();
  expect(screen.queryByText('Retail')).toBeNull();
  fireEvent.press(screen.getByText('Grosir'));
  await settle();
  fireEvent.press(screen.getByLabelText(/^Tipe/));
  await settle();
  expect(screen.getByText('Retail')).toBeTruthy();
  expect(screen.queryByDisplayValue('gro')).toBeNull();
});

test('LookupField forgets its search when its parent changes', async () => {
  const cities = (province: string, count: number) => {
    const rows = Array.from({ length: count }, (_, id) => ({ id, name: `${province} ${id}` }));
    return framed(
      <LookupField<(typeof rows)[number]>
        title="Kota"
        parent={province}
        read={async () => listOf(rows)}
        textOf={({ name }) => name}
        onChange={jest.fn()}
      />,
    );
  };
  render(cities('Jawa', 12));
  await settle();
  fireEvent.press(screen.getByLabelText(/^Kota/));
  await settle();
  fireEvent.changeText(screen.getByTestId('search'), 'Jawa 11');
  // They would be replaced just as the user taps one.
  expect(screen.queryByText('Jawa 1')).toBeNull();
  await settle();
  fireEvent.press(screen.getByText('Jawa 11'));
  screen.rerender(cities('Bali', 2));
  await settle();
  fireEvent.press(screen.getByLabelText(/^Kota/));
  await settle();
  expect(screen.getByText('Bali 1')).toBeTruthy();
});
