import type { BusinessType } from '@/actions/ServiceFacade';
import { isOn, tryParseInt } from '@/utils';

/** The kinds of business that serve at tables, also where the service doesn't say so. */
const WITH_TABLES = [1, 7, 19, 20, 22, 26, 29, 30];

/** Whether the till of such a business works with tables and a kitchen. */
export const restoMode = ({ id, resto_mode }: BusinessType) =>
  isOn(resto_mode) || WITH_TABLES.includes(tryParseInt(id)) ? 1 : 0;
