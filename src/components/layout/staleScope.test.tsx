import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Switch } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { Touch } from '../buttons/Touch';
import { Input } from '../inputs/Input';
import { SavedNumber } from '../inputs/SavedNumber';
import { SwitchLabel } from '../inputs/SwitchLabel';
import { StaleFrame } from './Stale';

test('the return key neither submits nor blurs a field while its data is stale', () => {
  const save = jest.fn();
  const form = (isStale: boolean) => (
    <Provider store={store}>
      <StaleFrame record={{ isStale, reload: jest.fn() }}>
        <Input title="Title" value="Receipt" onSubmit={save} />
      </StaleFrame>
    </Provider>
  );
  render(form(true));
  fireEvent(screen.getByLabelText('Title'), 'submitEditing');
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Title').props.submitBehavior).toBe('submit');

  screen.rerender(form(false));
  fireEvent(screen.getByLabelText('Title'), 'submitEditing');
  expect(save).toHaveBeenCalledWith('Receipt');
});

test('stale controls are disabled for a screen reader, which reaches past the cover', () => {
  render(
    <StaleFrame record={{ isStale: true, reload: jest.fn() }}>
      <Touch aria-label="Pay" onPress={jest.fn()} />
      <SwitchLabel label="Tax" />
    </StaleFrame>,
  );
  expect(screen.getByLabelText('Pay')).toBeDisabled();
  expect(screen.UNSAFE_getByType(Switch).props.disabled).toBe(true);
});

describe('a self-saving number that is left over stale data', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['saves what was typed with the fresh record', '5', [[{ price: 5, tax: 11 }]], '5'],
    ['does not write its old value back', undefined, [], '2'],
  ])('%s', async (_case, typed, saves, shown) => {
    const save = jest.fn();
    const row = (record: { price: number; tax: number }, isStale: boolean) => (
      <Provider store={store}>
        <StaleFrame record={{ isStale, reload: jest.fn() }}>
          <SavedNumber
            title="Price"
            value={record.price}
            record={record}
            onSave={async (price) => save({ ...record, price })}
          />
        </StaleFrame>
      </Provider>
    );
    render(row({ price: 1, tax: 10 }, true));
    const field = screen.getByLabelText('Price');
    fireEvent(field, 'focus');
    if (typed) fireEvent.changeText(field, typed);
    fireEvent(field, 'blur');
    await act(() => jest.advanceTimersByTimeAsync(500));

    screen.rerender(row({ price: 2, tax: 11 }, false));
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(field.props.value).toBe(shown);
    screen.unmount();
    expect(save.mock.calls).toEqual(saves);
  });
});
