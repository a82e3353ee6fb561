import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { SavedNumber } from './SavedNumber';

const ACCEPTED = { status: true };
const REFUSED = { status: false };
const LOST = { status: false, isUncertain: true };
const AWAITED = new Promise(() => {});

/** What is done to a field with the stored value 1: a number is typed and left, a `read` brings the record again. */
type Step = number | 'leave' | { read: number };

test.each<[string, object, Step[], number[], string]>([
  ['a saved number', ACCEPTED, [2, 'leave', { read: 2 }, { read: 3 }], [2], '3'],
  ['one that is put back before the record is read', ACCEPTED, [2, 1], [2, 1], '1'],
  ['one that is put back before the answer', AWAITED, [2, 1], [2, 1], '1'],
  ['one that a look at the record came before', ACCEPTED, [1, { read: 4 }], [], '4'],
  ['a refused one', REFUSED, [2, { read: 1 }, 'leave'], [2, 2], '2'],
  ['one that is put back after a refusal', REFUSED, [2, 1, { read: 4 }], [2], '4'],
  ['one that is put back after a lost answer', LOST, [2, 1], [2, 1], '1'],
  ['one that was stored despite a lost answer', LOST, [2, { read: 2 }, 'leave'], [2], '2'],
])('%s', async (_case, answer, steps, sent, shown) => {
  jest.useFakeTimers();
  const save = jest.fn(async (_value: number) => answer as typeof ACCEPTED);
  const field = (value: number) => (
    <Provider store={store}>
      <SavedNumber title="Price" value={value} record={{ value }} onSave={save} />
    </Provider>
  );
  const { rerender } = render(field(1));
  const input = () => screen.getByLabelText('Price');
  for (const step of steps) {
    if (typeof step === 'object') rerender(field(step.read));
    else {
      fireEvent(input(), 'focus');
      if (step !== 'leave') fireEvent.changeText(input(), String(step));
      fireEvent(input(), 'blur');
      await act(() => jest.advanceTimersByTimeAsync(500));
    }
  }
  expect(save.mock.calls.flat()).toEqual(sent);
  expect(input()).toHaveProp('value', shown);
});
