import { choosePlace, INDONESIA, levelsOf, regionIds, regionOf, type Region } from './region';

const menteng: Region = {
  country: INDONESIA,
  province: { id: 11, value: 'DKI Jakarta' },
  city: { id: 40, value: 'Jakarta Pusat' },
  district: { id: 7, value: 'Menteng' },
};

test.each([
  ['country', { id: 'SG', value: 'Singapore' }, ['SG', '', '', '']],
  ['province', { id: 13, value: 'Jawa Barat' }, ['ID', 13, '', '']],
  ['city', { id: 41, value: 'Jakarta Utara' }, ['ID', 11, 41, '']],
  ['district', { id: 8, value: 'Gambir' }, ['ID', 11, 40, 8]],
  ['province', { id: '11', value: 'DKI Jakarta' }, ['ID', 11, 40, 7]],
] as const)('changing the %s clears the levels below it', (level, place, ids) => {
  expect(Object.values(regionIds(choosePlace(menteng, level, place)))).toEqual(ids);
});

test('only Indonesia has levels below the country', () => {
  const wanted = ['country', 'province', 'city'] as const;
  expect(levelsOf(menteng, wanted)).toEqual(wanted);
  expect(levelsOf({}, wanted)).toEqual(wanted);
  expect(levelsOf({ country: { id: 'SG', value: 'Singapore' } }, wanted)).toEqual(['country']);
});

test('a record without a city has none chosen', () => {
  const record = { country_id: 'ID', country_name: 'Indonesia', state_id: 11, state_name: 'DKI Jakarta' };
  expect(regionOf({ ...record, city_id: '', subdistrict_id: null })).toEqual({
    country: INDONESIA,
    province: menteng.province,
  });
});
