import { labelToPrint } from './label';

const products = '<table id="a" class="wide products"><tr><td>Kopi</td></tr></table>';
const other = '<table class="products-total"><tr><td>Total</td></tr></table>';
const page = `<html><body><p class="products">Isi</p>${products}${other}<TABLE class=products>Teh</TABLE></body></html>`;

test('the label omits the product tables unless they are requested', () => {
  const label = labelToPrint(page, false);
  expect(label).not.toMatch(/Kopi|Teh/);
  expect(label).toContain(`<p class="products">Isi</p>${other}<style>`);
  expect(label.endsWith('</style></body></html>')).toBe(true);
  expect(labelToPrint(page, true)).toMatch(/Kopi.*Teh/);
});
