import { counted, language } from '.';

test.each([
  ['en', 1, '1 product'],
  ['en', '1.00', '1.00 product'],
  ['en', 0, '0 products'],
  ['en', null, '0 products'],
  ['en', '1,001', '1,001 products'],
  ['id', 16, '16 produk'],
  ['cn', 16, '16 件商品'],
] as const)('counts in %s: %s', async (code, count, text) => {
  await language.setLanguage(code);
  expect(counted(count, 'product')).toBe(text);
});
