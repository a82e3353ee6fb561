import { lineTitle } from './lineTexts';

test.each([
  [{ product_name: 'Kopi', product_variant_name: 'Besar', product_sku: 'K-1' }, 'Kopi Besar (K-1)'],
  [{ product_name: 'Kopi', product_sku: '' }, 'Kopi'],
  [{ product_name: '', product_sku: 'K-1', product_combo_name: 'Paket pagi' }, 'Paket pagi'],
  [{ product_name: null, product_combo_name: null }, '-'],
])('a line %j is titled "%s"', (line, title) => expect(lineTitle(line)).toBe(title));
