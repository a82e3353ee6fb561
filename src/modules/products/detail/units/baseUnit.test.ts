import { isBaseUnit } from './baseUnit';

const unit = (uom_id: string, fconverter: string) => ({ id: uom_id, uom_id, fconverter });

test.each([
  ['the one that the product names', 'GLS', [unit('GLS', '1'), unit('BOX', '1,000')], ['GLS']],
  ['one that it names in other words', 'Gelas', [unit('GLS', '1.00'), unit('BOX', '12')], ['GLS']],
  ['not another one with the factor 1', 'GLS', [unit('CUP', '1'), unit('GLS', '1')], ['GLS']],
  ['any of several that it does not name', null, [unit('CUP', '1'), unit('GLS', '1')], ['CUP', 'GLS']],
])('the base unit is %s', (_case, uom, units, base) => {
  expect(units.filter((one) => isBaseUnit(one, units, uom)).map(({ id }) => id)).toEqual(base);
});
