import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { isFetched } from './orderState';

test.each<[Partial<BukalapakOrder>, boolean]>([
  [{ option_shipping: 'pick up' }, true],
  [{ option_shipping: 'drop off' }, false],
  [{ option_shipping: 'both', history: [], delivery_booking: { driver: null } }, false],
  [{ option_shipping: 'both', history: [{ status: 'Pencarian Driver' }] }, true],
  [{ option_shipping: 'both', delivery_booking: { driver: { name: 'Agus' } } }, true],
])('a courier fetches %j: %p', (order, expected) => {
  expect(isFetched({ id: 1, invoice_num: 'INV1', ...order })).toBe(expected);
});
