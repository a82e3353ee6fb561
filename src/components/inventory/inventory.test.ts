import { GREEN_LIGHT2, WHITE } from '@/theme';
import { serialsText } from './lineTexts';
import { countColor } from './status';

test.each([
  ['9', '10.00', '#FEE8E6'],
  [12, '10.00', WHITE],
  ['10', '10.00', GREEN_LIGHT2],
  [8, undefined, GREEN_LIGHT2],
])('%s counted of %s', (qty, qty_sys, color) => expect(countColor({ qty, qty_sys })).toBe(color));

test('serial numbers show only for products that use them', () => {
  const line = { id: 1, serials: 'A\nB' };
  expect(serialsText({ ...line, order_with_serial: 0 })).toBeUndefined();
  expect(serialsText({ ...line, order_with_serial: 1 })).toMatch(/:\nA\nB$/);
  expect(serialsText({ id: 1, serials: 'A', order_with_serial: '1' })).toMatch(/: A$/);
});
