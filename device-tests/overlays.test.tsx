import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  BackHandler,
  DeviceEventEmitter,
  Keyboard,
  Modal as NativeModal,
  StyleSheet,
  TextInput,
} from 'react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { ModalConfirm } from '@/components/dialogs/ConfirmDialog';
import { InputMultiplier } from '@/components/inputs/InputMultiplier';
import { Overlays } from '@/components/overlays/Overlays';
import { CodeCells } from '@/components/otp/CodeCells';
import { language } from '@/languages';
import { system } from '@/platform/system';
import { NavigationService } from '@/services/NavigationService';
import { store } from '@/state';
import { info, toast } from '@/state/overlays';
import {
  advance,
  INSETS,
  launchSignedIn,
  nativeViews,
  openKeyboard,
  openRoute,
  press,
  routeView,
  settle,
  typeInto,
  type Node,
} from './support';

const ORDER_FORM = { navigator: 'TRANSACTION_NAVIGATOR', name: 'FORM_ORDER_SCREEN' };
const PAYOUTS = { navigator: 'DASHBOARD_NAVIGATOR', name: 'SETTLEMENT_SCREEN' };

const styleOf = (view: Node) => StyleSheet.flatten(view.props.style) ?? {};

function viewsAbove({ parent }: Node): Node[] {
  if (!parent) return [];
  return typeof parent.type === 'string' ? [parent, ...viewsAbove(parent)] : viewsAbove(parent);
}

const paddingBelow = (view: Node) =>
  viewsAbove(view).reduce((sum, above) => sum + (styleOf(above).paddingBottom ?? 0), 0);

const backListeners: (() => unknown)[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  backListeners.push(listener as () => unknown);
  return { remove: () => void backListeners.splice(backListeners.indexOf(listener as () => unknown), 1) };
});

async function pressBackKey() {
  await act(async () => void backListeners.findLast((listener) => listener()));
  await settle();
}

/** Every view is laid out 400 high. On hiding, Android reports the height between its two bars. */
async function moveKeyboard(way: 'Show' | 'Hide') {
  const hidden = system === 'android' ? 400 - INSETS.top - INSETS.bottom : 400;
  const endCoordinates = way === 'Show' ? { screenY: 150, height: 250 } : { screenY: hidden, height: 0 };
  for (const phase of system === 'ios' ? ['Will', 'Did'] : ['Did'])
    await act(async () => DeviceEventEmitter.emit(`keyboard${phase}${way}`, { endCoordinates }));
}

const showVersionNews = async () => {
  await act(async () => info.show({ type: 'NV', data: { store_version: '9.0.0' } }));
  await settle();
};

afterEach(() =>
  act(async () => {
    info.hide();
    toast.hide();
  }),
);

test('suggestions open in the window, and change no view above their field', async () => {
  await launchSignedIn();
  await openRoute(ORDER_FORM);
  const field = screen.getByLabelText(language.customer);
  // Each of these decides whether a view is flattened; a change moves the field to another native parent.
  const stacking = () =>
    viewsAbove(field).map((view) => {
      const { zIndex, opacity, overflow, transform, pointerEvents } = styleOf(view);
      return [zIndex, opacity, overflow, transform, pointerEvents, view.props.importantForAccessibility];
    });
  const before = stacking();

  await typeInto(field, 'Hartono');

  const row = screen.getAllByRole('menuitem', { name: /Hartono/ })[0]!;
  expect(stacking()).toEqual(before);
  expect(viewsAbove(row).includes(routeView(ORDER_FORM.name)!)).toBe(false);
});

test('dialogs stack in one window, under the toast, and hide the content they cover', async () => {
  await launchSignedIn();
  await openRoute(PAYOUTS);
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss');
  await press(screen.getAllByTestId('filter')[0]!);
  expect(dismissKeyboard).toHaveBeenCalled();
  expect(screen.queryByTestId('FUNDS_DISBURSMENT_SCREEN')).toBeNull();

  await showVersionNews();
  await act(async () => toast.error('Not saved'));
  expect(screen.UNSAFE_queryAllByType(NativeModal)).toHaveLength(0);
  expect(screen.getByTestId('ModalInfo')).toBeTruthy();
  expect(screen.getByText('Not saved')).toBeTruthy();
  expect(screen.queryByText(language.apply)).toBeNull();

  // The info dialog closes only by its buttons, and keeps the back key from reaching the sheet below.
  await pressBackKey();
  await act(async () => info.hide());
  await settle();
  expect(screen.getByText(language.apply)).toBeTruthy();

  await pressBackKey();
  expect(screen.queryByText(language.apply, { includeHiddenElements: true })).toBeNull();
  expect(screen.getByTestId('FUNDS_DISBURSMENT_SCREEN')).toBeTruthy();
});

test('a screen and a centred dialog make room for the keyboard, and restore their height afterwards', async () => {
  await launchSignedIn();
  await openRoute(ORDER_FORM);
  await showVersionNews();
  const paddings = () => [routeView(ORDER_FORM.name)!, screen.getByTestId('ModalInfo')].map(paddingBelow);

  await moveKeyboard('Show');
  expect(paddings()).toEqual([250 - INSETS.bottom, 250 + 16]);

  await moveKeyboard('Hide');
  expect(paddings()).toEqual([0, INSETS.bottom + 16]);
});

test('the input over the cells of a code is opaque enough for iOS to send it touches', () => {
  render(<CodeCells value="12" length={6} onChange={jest.fn()} />);
  const input = screen.getByTestId('otpCode');
  for (const view of [input, ...viewsAbove(input)]) expect(styleOf(view).opacity ?? 1).toBeGreaterThan(0.01);
});

test.each([
  ['a digit begins a new one, wherever the cursor is', '65', '65|'],
  ['a backspace deletes its last digit', '⌫7', '123457|'],
])('after a refused code, %s', async (_case, keys, shown) => {
  function Code() {
    const [code, setCode] = useState('123456');
    return <CodeCells value={code} length={6} onChange={setCode} hasError={code === '123456'} />;
  }
  render(<Code />);
  const keyboard = await openKeyboard(() => screen.getByTestId('otpCode'));
  await keyboard.tap(0);
  await keyboard.type(keys);
  expect(keyboard.shown()).toBe(shown);
});

test('of two taps at once, a dialog takes only the first if that closes it', async () => {
  const confirm = jest.fn();
  function Question() {
    const [isOpen, setOpen] = useState(true);
    const [count, setCount] = useState(1);
    const content = () => <InputMultiplier title="Pieces" value={count} onChangeText={setCount} />;
    return (
      <ModalConfirm
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onConfirm={() => confirm(count)}
        content={content}
      />
    );
  }
  render(
    <Provider store={store}>
      <Overlays>
        <Question />
      </Overlays>
    </Provider>,
  );
  for (const button of [screen.getByTestId('increase'), screen.getByText(language.confirm)]) {
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await advance(100);
  }
  expect(confirm.mock.calls).toEqual([[3]]);
});

test('a tap beside a dialog first puts the keyboard or a message away, and then closes the dialog', async () => {
  const close = jest.fn();
  render(<ModalConfirm isVisible onClose={close} />);
  const backdrop = nativeViews().find(({ props }) => props.onClick)!;
  const tap = (pageY = 300) => fireEvent.press(backdrop, { nativeEvent: { pageY } });
  // This tap was meant for the screen.
  tap();
  expect(close).not.toHaveBeenCalled();
  await settle();
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  await moveKeyboard('Show');
  tap();
  expect(dismissKeyboard).toHaveBeenCalled();
  expect(close).not.toHaveBeenCalled();

  focused.mockRestore();
  await moveKeyboard('Hide');
  await act(async () => toast.success('Saved'));
  tap(INSETS.top + 30);
  expect(close).not.toHaveBeenCalled();
  expect(toast.get()).toBeNull();
  tap();
  expect(close).toHaveBeenCalled();
});

test('two taps on the back arrow at once leave one screen', async () => {
  await launchSignedIn();
  await act(async () => {
    NavigationService.navigate('STORE_NAVIGATOR', { screen: 'EDIT_STORE_SCREEN' });
    NavigationService.navigate('PROFILE_NAVIGATOR', { screen: 'PROFILE_SCREEN' });
  });
  await settle();
  const back = screen.getByTestId('back');
  await act(async () => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  // By now a tap would reach the arrow of the screen below.
  expect(screen.getByTestId('InputShield')).toBeTruthy();
  await settle();
  expect(screen.getByTestId('EDIT_STORE_SCREEN')).toBeTruthy();
});
