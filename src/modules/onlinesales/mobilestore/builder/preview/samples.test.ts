import type { PreviewSection } from '@/actions/ServiceFacade';
import { sectionsOf, withSamples } from './samples';

test('a section of an unknown kind is skipped', () => {
  const stored = [
    { id: 1, beranda_id: 'BN' },
    { id: 2, beranda_id: 'VD' },
    { id: 3, beranda_id: 'HP' },
  ] as PreviewSection[];
  expect(sectionsOf(stored).map(({ id }) => id)).toEqual([1, 3]);
});

test('demo pictures stand in for missing content only', () => {
  expect(withSamples('BN', [])).toHaveLength(3);
  expect(withSamples('HP', [{ name: 'Espresso', photo: 'a.png' }, { name: 'Latte' }])).toEqual([
    { name: 'Espresso', photo: 'a.png' },
    { name: 'Latte', photo: expect.anything() },
  ]);
});
