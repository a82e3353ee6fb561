import { targetOf } from './target';

const one = { id: 7, value: 'Large' };
const all = { value: 'All' };

test.each([
  ['a plain store: no variants', 'plain', false, null, 'one', '5|'],
  ['a plain store: nothing chosen', 'plain', true, null, 'all', '5|'],
  ['a plain store: all', 'plain', true, all, 'all', '5|0'],
  ['a plain store: one variant', 'plain', true, one, 'one', '5|7'],
  ['a franchise: no variants', 'franchisor', false, null, 'all', '5'],
  ['a franchise: nothing chosen', 'franchisee', true, null, 'all', '5'],
  ['a franchise: all', 'franchisor', true, all, 'one', '5|0'],
  ['a franchise: one variant', 'franchisee', true, one, 'one', '5|7'],
] as const)('%s', (_case, kind, hasVariants, choice, save_type, product_ids) => {
  expect(targetOf(kind, 5, hasVariants, choice)).toEqual({ save_type, product_ids });
});
