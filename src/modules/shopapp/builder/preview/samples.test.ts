import type { PreviewSection } from '@/actions/ServiceFacade';
import { sectionsOf } from './samples';

test('a section without content shows demo pictures, and one of an unknown kind is skipped', () => {
  const stored = [
    { id: 1, beranda_id: 'BN' },
    { id: 2, beranda_id: 'VD' },
    { id: 3, beranda_id: 'HP', items: [{ name: 'Espresso' }] },
  ] as PreviewSection[];
  expect(sectionsOf(stored).map(({ id, items }) => [id, items.length])).toEqual([
    [1, 3],
    [3, 1],
  ]);
});
