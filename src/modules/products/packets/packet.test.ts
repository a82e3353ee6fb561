import type { PacketComponentRecord } from '@/actions/ServiceFacade';
import { canSavePacket, packetBody, packetValues, canSeeBuyPrice } from './packet';

const component = (fields: Partial<PacketComponentRecord>): PacketComponentRecord => ({
  id: 1,
  product_name: 'Latte',
  ...fields,
});
const packet = {
  id: 7,
  name: 'Morning',
  sell_price: '25000.00',
  sell_price_pos: '24000',
  weight: 'none',
  published: '1',
  is_out_stock: 0,
  items: {
    data: [
      component({
        product_id: 12,
        product_variant_id: 34,
        product_variant_name: 'Large',
        product_variant_sku: 'L-1',
        product_sku: 'P-1',
        product_uom: { id: 5 },
        children: { data: [component({ product_id: 99 })] },
      }),
      component({ product_id: 56, product_variant_id: '0', product_name: 'Bread' }),
    ],
  },
} as const;

test('a stored packet is sent back unchanged, with one unit for each product', () => {
  const values = packetValues(packet as never);
  expect(values.goods.map(({ name }) => name)).toEqual(['L-1 - Latte - Large', 'Bread']);
  expect(packetBody(values)).toMatchObject({
    items: '12|34,56',
    product_uom_id: '5,null',
    sell_price: 25000,
    weight: null,
    published: 1,
    is_out_stock: 0,
    published_date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
  });
  expect(packetBody(values, false)).not.toHaveProperty('product_uom_id');
  expect(canSavePacket(values)).toBe(true);
  expect(canSavePacket({ ...values, goods: [] })).toBe(false);
  expect(canSavePacket({ ...values, sell_price_pos: 0 })).toBe(false);
});

test('a store can hide buy prices from its assistants', () => {
  const hidden = { role_id: 'AS', is_hide_buy_price: 1 } as const;
  expect(canSeeBuyPrice(hidden)).toBe(false);
  expect(canSeeBuyPrice({ ...hidden, is_supervisor: 1 })).toBe(true);
  expect(canSeeBuyPrice({ ...hidden, role_id: 'OW' } as never)).toBe(true);
});
