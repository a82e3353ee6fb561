import type { StoreInfo } from '@/state/records';
import { storeBody, storeFormOf, pointOf } from './storeForm';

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

test('a store without coordinates is saved without them', () => {
  expect(pointOf(stored)).toBeUndefined();
  expect(storeBody(storeFormOf(stored))).toMatchObject({ location_lat: '', location_lon: '', city_id: '' });
});
