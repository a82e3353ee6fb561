import { act, renderHook } from '@testing-library/react-native';
import { isSameProduct } from './menuItems';
import { useNewItems } from './useNewItems';

test('a packet joins the menu beside a product with the same id', () => {
  const product = { id: 1, type: 'Product', name: 'Espresso', sell_price_pos: 20_000 };
  const packet = { id: 1, type: 'Packet', name: 'Breakfast', sell_price_pos: 50_000 };
  const { result } = renderHook(() => useNewItems());
  act(() => result.current.add(product));
  expect([product, packet].map(result.current.has)).toEqual([true, false]);
  act(() => result.current.add(packet));
  act(() => result.current.remove(product));
  const [left] = result.current.items;
  expect(left?.product).toBe(packet);

  const stored = (product_type: string) => isSameProduct({ product_id: '1', product_type }, left!.entry);
  expect([stored('Product'), stored('Packet')]).toEqual([false, true]);
});
