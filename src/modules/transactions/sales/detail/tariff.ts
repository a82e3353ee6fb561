import type { CourierRate } from '@/actions/ServiceFacade';

/** A rate may carry its tariff only as a formatted text, with either separator: "13,000", "Rp 13.000,50". */
export function tariffOf({
  total_tariff,
  ftotal_tariff,
}: Pick<CourierRate, 'total_tariff' | 'ftotal_tariff'>) {
  if (Number(total_tariff) > 0) return Number(total_tariff);
  const [, whole = '', decimals = '0'] = /^(.*?)(?:[.,](\d{1,2}))?\D*$/.exec(ftotal_tariff ?? '') ?? [];
  return Number(`${whole.replace(/\D/g, '')}.${decimals}`);
}
