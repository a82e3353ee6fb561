import { acceptTyped, isSameValue, plainAmount, showValue, stepNumber, type TypedRules } from './typed';

const number = { number: true };
const money = { decimal: true };

test.each<[string | number, TypedRules, string | number, string]>([
  ['20', { ...number, minNumber: 1, maxNumber: 15 }, 15, '15'],
  ['', { ...number, minNumber: 1, maxNumber: 15 }, 1, ''],
  ['2', { ...number, minNumber: 10 }, 10, '2'],
  ['250', { ...number, maxNumber: 100 }, 100, '100'],
  ['250', { ...number, maxNumber: 0, minNumber: 0 }, 250, '250'],
  ['7', { ...number, minNumber: 9, maxNumber: 5 }, 9, '7'],
  ['12.5 kg', number, 12.5, '12.5'],
  ['12.', number, 12, '12'],
  ['007', number, 7, '7'],
  ['1,2345', money, 12345, '12,345'],
  ['1,234.', money, 1234, '1,234.'],
  ['1,234,', money, 1234, '1,234.'],
  ['1234.5678', money, 1234.56, '1,234.56'],
  ['1234.5678', { ...money, prefixDecimal: 10 }, 1234.5678, '1,234.5678'],
  ['2,500.99', { ...money, prefixDecimal: 0 }, 2500, '2,500'],
  ['Rp 1.250.000', money, 1250000, '1,250,000'],
  ['1.250', { ...money, prefixDecimal: 0 }, 1250, '1,250'],
  ['1250000', { ...money, maxNumber: 1000000 }, 1000000, '1,000,000'],
  ['12345678901234567890', money, 123456789012345, '123,456,789,012,345'],
  ['', money, 0, ''],
  [2500.5, money, 2500.5, '2,500.5'],
  ['08a1-2', { keyboardType: 'numeric' }, '0812', '0812'],
  ['kopi', { maxNumber: 3 }, 'kopi', 'kopi'],
])('%p under %p is %p and shows as %p', (typed, rules, value, shown) => {
  expect(acceptTyped(typed, rules)).toEqual({ value, shown });
});

test('a text beyond the limit is refused', () => {
  expect(acceptTyped('abcde', { maxCharacter: 5 })).toBeDefined();
  expect(acceptTyped('abcdef', { maxCharacter: 5 })).toBeUndefined();
});

test("the caller's value shows in the field's own form", () => {
  expect(showValue('2500.00', money)).toBe('2,500');
  expect(showValue(0, money)).toBe('0');
  expect(showValue(null, money)).toBe('');
  expect(showValue(1234, number)).toBe('1234');
  expect(isSameValue('2500.00', 2500, money)).toBe(true);
  expect(isSameValue('', 0, money)).toBe(false);
  expect(isSameValue('2500.00', '2500', {})).toBe(false);
});

test('an amount keeps its sign and loses what is no digit', () => {
  expect(plainAmount('-1,250')).toBe('-1250');
  expect(plainAmount('.5')).toBe('0.5');
  expect(plainAmount('abc')).toBe('');
});

test('steps never lead below 0', () => {
  expect([stepNumber(0, -1), stepNumber('2', -1), stepNumber(null, 1), stepNumber(1.5, 1)]).toEqual([
    0, 1, 1, 2.5,
  ]);
});
