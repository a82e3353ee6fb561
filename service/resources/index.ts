import type { Declaration } from '../engine/declare';
import { customers } from './customers';
import { home } from './home';
import { productParts } from './productParts';
import { products } from './products';
import { productSearch } from './productSearch';
import { sales, salesReturns } from './sales';
import { session } from './session';
import { specials } from './specials';
import { staff } from './staff';
import { stores } from './stores';
import { structures } from './structures';

export const resources: Declaration[] = [
  ...customers,
  ...home,
  ...productParts,
  ...products,
  ...productSearch,
  ...sales,
  ...salesReturns,
  ...session,
  ...specials,
  ...staff,
  ...stores,
  ...structures,
];
