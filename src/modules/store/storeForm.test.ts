import type { StoreInfo } from '@/state/records';
import { storeBody, storeFormOf, isChanged, pointOf, type StoreForm } from './storeForm';

const stored: StoreInfo = {
  name: 'Kopi Senja',
  email: 'halo@senja.test,gudang@senja.test',
  country_id: 'ID',
  country_name: 'Indonesia',
  state_id: 11,
  state_name: 'DKI Jakarta',
  postal_code: null,
  location_lat: '0.0000',
  location_lon: '0.0000',
};

test.each<[edited: string, edit: Partial<StoreForm>, asks: boolean]>([
  ['nothing, while an id comes as a text', {}, false],
  ['an e-mail address less', { emails: ['halo@senja.test'] }, true],
  ['a postal code that went with its place', { postal_code: null }, true],
  ['a company instead of a person', { is_company: 1 }, true],
  ['another point alone', { point: { latitude: -6.2, longitude: 106.8 } }, true],
])('edited: %s', (_edited, edit, asks) => {
  expect(isChanged({ ...storeFormOf(stored), ...edit }, { ...stored, state_id: '11' })).toBe(asks);
});

test('a store without coordinates is saved without them', () => {
  expect(pointOf(stored)).toBeUndefined();
  expect(storeBody(storeFormOf(stored))).toMatchObject({ location_lat: '', location_lon: '', city_id: '' });
});
