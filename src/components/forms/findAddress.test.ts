import { setAuthToken } from '@/services/http';
import { dispatch } from '@/state';
import { setStore } from '@/state/setters';
import { serveFetch } from '../../../service/testing/fetch';
import { findAddress } from './findAddress';
import { DEFAULT_PLACES } from './places';
import { INDONESIA, type Region } from './region';

const service = serveFetch();
const point = { latitude: -6.9175, longitude: 107.6191 };
const menteng: Region = {
  country: INDONESIA,
  province: { id: 11, value: 'DKI Jakarta' },
  city: { id: 40, value: 'Jakarta Pusat' },
  district: { id: 7, value: 'Menteng' },
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  service.db.insert('session', { user_id: 1, access_token: 'owner' });
  setAuthToken('owner');
  dispatch(setStore({ url_id: 'kopi-senja' }));
});

const answer = (types: string[], ...parts: [type: string, long_name: string, short_name?: string][]) =>
  service.plan('geocodebylatlon', {
    body: {
      results: [
        {
          types,
          formatted_address: '1 Orchard Road',
          address_components: parts.map(([type, long_name, short_name]) => ({
            types: [type],
            long_name,
            short_name,
          })),
        },
      ],
    },
  });

test('a point at home gives the places of our lists, without the district of the old city', async () => {
  const { region, address, postal_code } = await findAddress(point, menteng);
  expect(region).toMatchObject({
    country: INDONESIA,
    province: { value: 'Jawa Barat' },
    city: { value: 'Bandung' },
  });
  expect(region?.district).toBeUndefined();
  expect(address).toMatch(/Bandung/);
  expect(postal_code).toMatch(/^\d{5}$/);
});

test('a point abroad takes away all that lies in Indonesia, the old postal code too', async () => {
  answer(['route'], ['country', 'Singapore', 'SG']);
  expect(await findAddress(point, menteng)).toEqual({
    address: '1 Orchard Road',
    region: { country: { id: 'SG', value: 'Singapore' } },
    postal_code: null,
  });
});

test('places that our lists lack leave the choice as it was', async () => {
  answer(['route'], ['country', 'Indonesia', 'ID'], ['administrative_area_level_1', 'Atlantis']);
  expect(await findAddress(point, menteng)).toEqual({ address: '1 Orchard Road', region: menteng });
});

test.each([
  [undefined, 'Atlantis', ['Jakarta Pusat', 'Menteng']],
  ['ifUnknown', 'Atlantis', [undefined, undefined]],
  ['always', 'Atlantis', [undefined, undefined]],
  ['always', 'Jakarta Pusat', ['Jakarta Pusat', undefined]],
] as const)(
  'in the same province, clearCity %p and a point in %p leave %p',
  async (clearCity, city, left) => {
    const listing = (data: object[]) => async () => ({ status: true, data }) as never;
    const places = {
      ...DEFAULT_PLACES,
      province: listing([{ id: 11, name: 'DKI Jakarta' }]),
      city: listing([{ id: 40, city: 'Jakarta Pusat' }]),
    };
    answer(
      ['route'],
      ['country', 'Indonesia', 'ID'],
      ['administrative_area_level_1', 'DKI Jakarta'],
      ['administrative_area_level_2', city],
    );
    const { region } = await findAddress(point, menteng, { places, clearCity });
    expect([region?.city?.value, region?.district?.value]).toEqual(left);
  },
);

test('a point without a street changes nothing, nor does a failure', async () => {
  answer(['country'], ['country', 'Singapore', 'SG']);
  expect(await findAddress(point, menteng)).toEqual({});
  service.plan('geocodebylatlon', { status: 500, body: {} });
  expect(await findAddress(point, menteng)).toEqual({});
});
