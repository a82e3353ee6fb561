import type { Declaration } from '../engine/declare';
import { home } from './home';
import { session } from './session';
import { staff } from './staff';
import { stores } from './stores';

export const resources: Declaration[] = [
  ...home,
  ...session,
  ...staff,
  ...stores,
];
