import type { ProductUnitRecord } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

type Unit = Pick<ProductUnitRecord, 'id' | 'uom_id' | 'fconverter'>;

/** Usually formatted: "1,000". */
export const factorOf = (unit?: Unit) => String(unit?.fconverter ?? 0).replaceAll(',', '');

/**
 * Whether a unit is the base one of its card, which has the factor 1. Where others have that by mistake, it is the one
 * that the product names. Alone it may have another code than `uom`, which can be typed: "Gelas" for GLS.
 */
export function isBaseUnit(unit: Unit, units: readonly Unit[], uom?: Id | null) {
  const single = units.filter((one) => Number(factorOf(one)) === 1);
  const named = single.filter(({ uom_id }) => sameId(uom_id, uom));
  return (named.length > 0 ? named : single).some(({ id }) => sameId(id, unit.id));
}
