import { restoMode } from './restoMode';

test.each([
  [{ id: 7, name: 'Café' }, 1],
  [{ id: '30', name: 'Catering' }, 1],
  [{ id: 2, name: 'Grocery' }, 0],
  [{ id: 2, name: 'Grocery', resto_mode: '1' as const }, 1],
])('restaurant mode of %j is %s', (business, mode) => expect(restoMode(business)).toBe(mode));
