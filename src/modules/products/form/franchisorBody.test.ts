import { franchisorBody } from './franchisorBody';

test.each([
  ['tracked', 1, 12],
  ['not tracked', 0, ''],
] as const)("the typed stock of a franchisor's variant that is %s", (_case, track_inventory, stock_qty) => {
  const { variant } = franchisorBody({ track_inventory }, [{ name: 'S', stock_qty: 12 }]);
  expect(variant).toMatchObject([{ name: 'S', stock_qty }]);
});
