import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { setAuthToken } from '@/services/http';
import { dispatch } from '@/state';
import { loading } from '@/state/overlays';
import { setStore } from '@/state/setters';
import { serveFetch } from '../../../local-service/testing/fetch';
import { DEFAULT_PLACES } from './places';
import { INDONESIA, type Region } from './region';
import { useFindAddress } from './useFindAddress';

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

type Form = { region: Region; address?: string; postal_code?: string | null };
type Options = Parameters<typeof useFindAddress>[2];

async function renderForm(options?: Options) {
  const { result } = await renderHook(() => {
    const [values, setValues] = useState<Form>({ region: menteng });
    const set = (change: Partial<Form>) => setValues((before) => ({ ...before, ...change }));
    return { values, set, find: useFindAddress(values.region, set, options) };
  });
  return result;
}

async function formAfterPick(options?: Options) {
  const form = await renderForm(options);
  await act(() => form.current.find(point));
  return form.current.values;
}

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

test('a point in Indonesia fills province and city, and clears the old district', async () => {
  const { region, address, postal_code } = await formAfterPick();
  expect(region).toMatchObject({
    country: INDONESIA,
    province: { value: 'Jawa Barat' },
    city: { value: 'Bandung' },
  });
  expect(region?.district).toBeUndefined();
  expect(address).toMatch(/Bandung/);
  expect(postal_code).toMatch(/^\d{5}$/);
});

test('a point abroad clears the Indonesian region and the old postal code', async () => {
  answer(['route'], ['country', 'Singapore', 'SG']);
  expect(await formAfterPick()).toEqual({
    address: '1 Orchard Road',
    region: { country: { id: 'SG', value: 'Singapore' } },
    postal_code: null,
  });
});

test.each([
  ['Daerah Khusus Ibukota Jakarta', 'Jakarta Pusat', undefined, 'DKI Jakarta, Jakarta Pusat, Menteng'],
  ['DKI Jakarta', 'Kota Jakarta Pusat', undefined, 'DKI Jakarta, Jakarta Pusat, Menteng'],
  ['DKI Jakarta', 'Kota Jakarta Pusat', 'ifUnlisted', 'DKI Jakarta'],
  ['DKI Jakarta', 'Jakarta Pusat', 'ifUnlisted', 'DKI Jakarta, Jakarta Pusat, Menteng'],
  ['DKI Jakarta', 'Jakarta Pusat', 'always', 'DKI Jakarta, Jakarta Pusat'],
] as const)('a point in %s, %s, with clearsCity %p leaves %s', async (province, city, clearsCity, left) => {
  const listing = (data: object[]) => async () => ({ status: true, data }) as never;
  const lookups = {
    ...DEFAULT_PLACES,
    province: listing([{ id: 11, name: 'DKI Jakarta' }]),
    city: listing([{ id: 40, city: 'Jakarta Pusat' }]),
  };
  answer(
    ['route'],
    ['country', 'Indonesia', 'ID'],
    ['administrative_area_level_1', province],
    ['administrative_area_level_2', city],
  );
  const { address, region } = await formAfterPick({ places: lookups, clearsCity });
  expect(address).toBe('1 Orchard Road');
  const places = [region.province, region.city, region.district];
  expect(places.flatMap((place) => place?.value ?? []).join(', ')).toBe(left);
});

test('a point without a street only empties the address, and a failure changes nothing', async () => {
  answer(['country'], ['country', 'Singapore', 'SG']);
  expect(await formAfterPick()).toEqual({ region: menteng, address: '' });
  service.plan('geocodebylatlon', { status: 500, body: {} });
  expect(await formAfterPick()).toEqual({ region: menteng });
});

test.each([
  ['an address typed', { address: 'Jalan Braga 5', postal_code: '40111' }, 'Bandung'],
  ['a region chosen', { region: { country: INDONESIA, province: { id: 1, value: 'Bali' } } }, undefined],
])('the address comes before a slow city list, and %s meanwhile stays', async (_name, edit, city) => {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  const form = await renderForm({
    places: { ...DEFAULT_PLACES, city: (id) => held.then(() => DEFAULT_PLACES.city(id)) },
  });
  const lookup = form.current.find(point);
  await waitFor(() => expect(form.current.values.region.province?.value).toBe('Jawa Barat'));
  expect(form.current.values.address).toMatch(/Bandung/);
  // Nobody can save it with the old city.
  expect(loading.get()).toBe(true);

  await act(async () => form.current.set(edit));
  release();
  await act(() => lookup);
  expect(loading.get()).toBe(false);
  expect(form.current.values).toMatchObject(edit);
  expect(form.current.values.region.city?.value).toBe(city);
});
