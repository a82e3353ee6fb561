import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { countries as names } from '@/languages/countries/en';
import { findCountries, listCountries, readPhone } from './phone';
import { completePhone, plainPhone } from './phoneText';
import { usePhone } from './usePhone';

test.each([
  ['+6281234567890', 'ID', '+62 812 3456 7890', 'ID'],
  ['++62 812-345', 'ID', '+62 812 345', 'ID'],
  ['+65', 'ID', '+65', 'SG'],
  ['+1 213', 'ID', '+1 213', 'US'],
  ['+1', 'CA', '+1', 'CA'],
  ['081234567890', 'ID', '0812-3456-7890', 'ID'],
  ['+', 'SG', '+', 'SG'],
])('%p typed with the country %p', (typed, chosen, shown, country) => {
  expect(readPhone(typed, chosen)).toEqual({ shown, country });
});

test('the saved number has no spaces, dashes or second plus sign', () => {
  expect(plainPhone('+62 812-3456 +7890')).toBe('+6281234567890');
});

test.each([
  ['+62', '+62 0812-345', '+62812345'],
  ['+62', '+62+65 9123 4567', '+6591234567'],
  ['+62', '+626281234567890', '+6281234567890'],
  // A landline in Tebing Tinggi
  ['+62', '+6262141234', '+6262141234'],
  ['+62 6', '+62 62', '+6262'],
  ['+62 812', '0813 456', '+62813456'],
  ['+62 812', '62813456', '+62813456'],
  ['+62 812', '', '+62'],
  ['0812', '0813', '0813'],
])('%p edited to %p is the number %p', (before, after, phone) => {
  expect(completePhone(before, after, '+62')).toBe(phone);
});

test('a picked country is no number yet', async () => {
  const { result } = renderHook(() => {
    const [value, setValue] = useState('+62812');
    return { value, ...usePhone(value, setValue) };
  });
  await act(() => result.current.pick('SG', '+65'));
  expect(result.current).toMatchObject({ value: '', text: '+65', country: 'SG' });
  await act(async () => result.current.type('+659123', true));
  expect(result.current).toMatchObject({ value: '+659123', text: '+65 9123' });
});

test.each([
  ['6281234567890', '+6281234567890'],
  ['62081234567890', '+6281234567890'],
  ['62215551234', '+62215551234'],
  // A landline in Kabanjahe
  ['6287123456', '+626287123456'],
])('%s typed behind the dial code is the number %s', async (digits, phone) => {
  const { result } = renderHook(() => {
    const [value, setValue] = useState('');
    return { value, ...usePhone(value, setValue) };
  });
  await act(() => result.current.load());
  for (const digit of digits) await act(async () => result.current.type(result.current.text + digit, true));
  expect(result.current.value).toBe(phone);
});

test('countries are found by name and dial code; a search without a result shows all', () => {
  const all = listCountries(names);
  const found = (text: string) => findCountries(all, text).map(({ code }) => code);
  expect(found('indo')).toEqual(['ID']);
  expect(found('62')).toContain('ID');
  expect(found('atlantis')).toHaveLength(all.length);
  expect(all.filter(({ code, name }) => code === name)).toEqual([]);
});
