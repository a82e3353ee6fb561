import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { Input } from './Input';
import { InputMultiplier } from './InputMultiplier';
import { ShareInput } from './ShareInput';
import type { TypedValue } from './typed';

type Bound = { title: string; value: TypedValue; onChangeText: (value: number) => void };

const fields = {
  money: (bound: Bound) => <Input decimal currency {...bound} />,
  wholeMoney: (bound: Bound) => (
    <Input decimal money prefixDecimal={0} {...bound} value={bound.value || ''} />
  ),
  quantity: (bound: Bound) => <Input decimal multiplier maxNumber={5000} {...bound} />,
  rate: (bound: Bound) => <Input decimal currency prefixDecimal={10} {...bound} />,
  number: (bound: Bound) => <Input number {...bound} />,
  bounded: (bound: Bound) => <Input number minNumber={10} maxNumber={50} {...bound} />,
  stepper: (bound: Bound) => <InputMultiplier {...bound} />,
  count: (bound: Bound) => <InputMultiplier whole minNumber={1} {...bound} />,
  share: ({ value, onChangeText, ...bound }: Bound) => (
    <ShareInput
      isPercentage
      whole={50}
      value={value ?? ''}
      onChange={onChangeText}
      onSwitch={jest.fn()}
      {...bound}
    />
  ),
};
type Kind = keyof typeof fields;

function show(kind: Kind, stored: TypedValue = '') {
  const report = jest.fn();
  function Form() {
    const [value, setValue] = useState(stored);
    const onChangeText = (next: number) => {
      report(next);
      setValue(next);
    };
    return fields[kind]({ title: 'Field', value, onChangeText });
  }
  render(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
  const input = () => screen.getByLabelText('Field');
  const text = (): string => input().props.value;
  const change = (next: string) => fireEvent.changeText(input(), next);
  return {
    text,
    change,
    type: (keys: string) => keys.split('').forEach((key) => change(text() + key)),
    leave: () => fireEvent(input(), 'blur'),
    sent: () => report.mock.lastCall?.[0],
  };
}

test.each<[Kind, string, number, string]>([
  ['money', '-5000', 5000, '5,000'],
  ['money', '25.000', 25000, '25,000'],
  ['money', '25,000', 25000, '25,000'],
  ['money', 'Rp 25.000', 25000, '25,000'],
  ['money', '1.250.000,50', 1250000.5, '1,250,000.5'],
  ['money', '1,250,000.50', 1250000.5, '1,250,000.5'],
  ['money', '12,5', 12.5, '12.5'],
  ['money', '0.125', 0.12, '0.12'],
  ['money', '.5', 0.5, '0.5'],
  ['money', '12345678901234567890', 123456789012345, '123,456,789,012,345'],
  ['wholeMoney', '1.250', 1250, '1,250'],
  ['wholeMoney', '7.5', 7, '7'],
  ['quantity', '2.125', 2.12, '2.12'],
  ['quantity', '6000', 5000, '5,000'],
  ['rate', '1.125', 1.125, '1.125'],
  ['number', '-007', 7, '7'],
  ['bounded', '25', 25, '25'],
  ['bounded', '2', 10, '10'],
  ['stepper', '-5', 5, '5'],
  ['count', '7.5', 7, '7'],
  ['count', '0.5', 1, '1'],
  ['count', '1.250', 1250, '1,250'],
  ['count', '1,250', 1250, '1,250'],
])('%s: %p, typed or pasted, sends %p and shows %p', (kind, entered, sent, shown) => {
  for (const enter of ['type', 'change'] as const) {
    const field = show(kind);
    field[enter](entered);
    field.leave();
    expect([enter, field.sent(), field.text()]).toEqual([enter, sent, shown]);
    screen.unmount();
  }
});

test.each<[Kind, TypedValue, string, number]>([
  ['money', '', 'Rp. 25,000', 25000],
  ['money', 0, 'Rp25.000,00', 25000],
  ['money', '', '1.250.000,-', 1250000],
  ['money', 20000, '25.000', 25000],
  ['money', 25000, '25.000', 25000],
  ['quantity', '', '1,250', 1250],
  ['number', '', '12.5 kg', 12.5],
])('%s: pasting over %p, %p sends %p', (kind, stored, pasted, sent) => {
  const field = show(kind, stored);
  field.change(pasted);
  expect(field.sent()).toBe(sent);
});

test("a decimal typed into a whole number doesn't join it", () => {
  const field = show('number');
  field.type('7.5');
  expect([field.sent(), field.text()]).toEqual([7, '7.']);
});

test('a stored value keeps its sign and its decimals', () => {
  expect(show('money', -5000).text()).toBe('-5,000');
  screen.unmount();
  const field = show('quantity', '0.125');
  expect(field.text()).toBe('0.125');
  fireEvent.press(screen.getByTestId('increase'));
  expect([field.sent(), field.text()]).toEqual([1.125, '1.125']);
});

test('a stored share above the maximum shows and stays as it is until it is edited', () => {
  const field = show('share', 160);
  expect([field.sent(), field.text()]).toEqual([undefined, '160']);
  field.type('0');
  expect([field.sent(), field.text()]).toEqual([160, '160']);
  field.change('90');
  field.type('0');
  expect([field.sent(), field.text()]).toEqual([100, '100']);
});

test('a step is exact and stops at 0', () => {
  const field = show('stepper', 2.3);
  const steps = [1, 2, 3].map(() => {
    fireEvent.press(screen.getByTestId('decrease'));
    return field.sent();
  });
  expect(steps).toEqual([1.3, 0.3, 0]);
});

test('the minimum shows on blur, not while the field is cleared for another number', () => {
  const field = show('count', 2);
  field.change('');
  field.type('5');
  expect([field.sent(), field.text()]).toEqual([5, '5']);
  field.change('');
  field.leave();
  expect([field.sent(), field.text()]).toEqual([1, '1']);
});
