import {
  copyArray,
  fileName,
  formatWithLocale,
  generateRandomChar,
  isEmail,
  isOn,
  newDate,
  parseSeparator,
  readNumber,
  roundMoney,
  sameId,
  setDateLocale,
  toMoney,
  tryParseInt,
} from '.';

test.each([
  [[], '0'],
  [['1234.567'], '1,234.57'],
  [[1234.5], '1,234.5'],
  [[25000, 2, 'Rp'], 'Rp 25,000'],
  [[100000, 0], '100,000'],
  [[0.00012345, 10], '0.00012345'],
  [[-1500.5, 2, 'Rp'], 'Rp -1,500.5'],
  [[-0.001], '0'],
  [['nothing'], '0'],
  [[0.5 * 4.35], '2.18'],
])('money of %j', (given, shown) => expect(toMoney(...(given as []))).toBe(shown));

test.each([
  ['4.90', 4.9],
  ['-0.75 kg', -0.75],
  [12, 12],
  ['', 0],
  [null, 0],
])('the number in %j', (given, number) => expect(readNumber(given)).toBe(number));

test.each([
  [0.5 * 4.35, 2.18],
  [-0.5 * 4.35, -2.18],
  [1.005, 1.01],
  [2.1749, 2.17],
  [13652.999999999998, 13653],
  [123456789012.345, 123456789012.35],
])('%d in cents', (amount, rounded) => expect(roundMoney(amount)).toBe(rounded));

test.each([
  ['12', false, '12'],
  ['1500', false, '1.500'],
  ['100000', false, '100.000'],
  ['1234567890', false, '1.234.567.890'],
  ['2500,00', true, '2.500,00'],
  ['100000,00', true, '100.000,00'],
])('digits of %s in groups', (text, tail, shown) => expect(parseSeparator(text, 3, '.', tail)).toBe(shown));

test("dates are parsed in the service's formats and formatted in the current language", () => {
  expect(newDate('2026-01-31 13:45:10')).toEqual(new Date(2026, 0, 31, 13, 45, 10));
  expect(newDate('2026-03-01')).toEqual(new Date(2026, 2, 1));
  const told = ['id', 'en', 'cn'].map((code) => {
    setDateLocale(code);
    return formatWithLocale('2026-05-02 07:05', 'd MMMM yyyy, HH:mm');
  });
  expect(told).toEqual(['2 Mei 2026, 07:05', '2 May 2026, 07:05', '2026年5月2日 07:05']);
  expect(formatWithLocale('0000-00-00', 'yyyy')).toBe('');
  expect([undefined, null, ''].map((missing) => formatWithLocale(missing, 'yyyy'))).toEqual(['', '', '']);
  expect(formatWithLocale()).toBe(formatWithLocale(new Date()));
});

test.each([
  ['../../etc/passwd', '-..-etc-passwd'],
  ['Faktur 12/2026: Budi.pdf', 'Faktur 12-2026- Budi.pdf'],
  ['..', 'file'],
  ['a\nb\\c.xlsx', 'a-b-c.xlsx'],
  [`${'x'.repeat(300)}.png`, `${'x'.repeat(120)}.png`],
])('the file name %j stays in its folder', (name, clean) => expect(fileName(name)).toBe(clean));

test('value helpers accept every form of an id, flag or number', () => {
  expect(['12abc', 'abc', 1.9, undefined].map(tryParseInt)).toEqual([12, 0, 1, 0]);
  expect([1, '1', true, 0, '0', null, undefined, 'A'].map(isOn)).toEqual([
    true,
    true,
    true,
    ...Array(5).fill(false),
  ]);
  expect([sameId(7, '7'), sameId(undefined, undefined), sameId(0, '')]).toEqual([true, false, false]);
  expect(['a@b.co', ' a.b+c@d.e.id ', 'a@b', 'a b@c.id', '@c.id', 'a@b..id'].map(isEmail)).toEqual([
    true,
    true,
    ...Array(4).fill(false),
  ]);
  expect(generateRandomChar({ text: false })).toMatch(/^\d{6}$/);
});

test('a copy shares nothing with its original but functions', () => {
  const press = () => undefined;
  const original = [{ menus: [{ name: 'a', press }] }];
  const copy = copyArray(original);
  copy[0]!.menus[0]!.name = 'b';
  expect(original).toEqual([{ menus: [{ name: 'a', press }] }]);
  expect(copy[0]!.menus[0]!.press).toBe(press);
});
