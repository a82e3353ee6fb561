import type { BusinessType } from '@/actions/ServiceFacade';
import { isOn, tryParseInt } from '@/utils';

/** Business types with table service, even when the response lacks `resto_mode`. */
const WITH_TABLES = [1, 7, 19, 20, 22, 26, 29, 30];

/** Restaurant mode: the POS works with tables and a kitchen. */
export const restoMode = ({ id, resto_mode }: BusinessType) =>
  isOn(resto_mode) || WITH_TABLES.includes(tryParseInt(id)) ? 1 : 0;
