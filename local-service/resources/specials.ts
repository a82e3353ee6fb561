import { ok } from '../engine/responses';
import { special, view, type Declaration } from '../engine/declare';
import { idList } from '../engine/lists';
import { findOr404 } from '../engine/relations';
import type { Row } from '../engine/types';

const KINDS: [path: string, field: string, searchSuffix: string][] = [
  ['/product-unggulan', 'is_featured', 'searchnonfeatured'],
  ['/product-rilis-terbaru', 'is_new_release', 'searchnonnewrelease'],
  ['/product-sale', 'is_sale', 'searchnonsale'],
  ['/product-popular', 'is_popular', 'searchnonpopular'],
  ['/product-outstock', 'is_out_stock', 'getproduct'],
  ['/product-preorder', 'is_preorder', 'searchnonpreorder'],
  ['/product-mentah', 'is_raw_material', 'searchnonrawmaterial'],
];

const rules = { search: ['name', 'sku'], sort: '-id', ignore: ['store'] };

/** Each special list is a flag of the product. */
export const specials: Declaration[] = KINDS.flatMap(([path, field, suffix]) => [
  view(path, 'product', { ...rules, where: (product: Row) => product[field] === 1 }),
  view(`${path}/${suffix}`, 'product', {
    ...rules,
    where: (product: Row) => product[field] !== 1,
    show: (product: Row) => ({ product_id: product.id }),
  }),
  special(`POST ${path}/add`, (call) => {
    for (const id of idList(call.body.ids)) findOr404(call, 'product', id)[field] = 1;
    return ok({});
  }),
  special(`POST ${path}/destroy/{id}`, (call) => {
    findOr404(call, 'product', call.id)[field] = 0;
    return ok({});
  }),
]);
