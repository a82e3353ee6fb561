import {
  GET_BANKS_ACTION,
  GET_MOBILE_PAY_METHOD_V1_ACTION,
  GET_MOBILE_TYPE_LINK_V1_ACTION,
  GET_ONLINE_CURRENCIES_ACTION,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { readAll } from '@/services/factories';

type Result<Row> = { status: boolean; data: Row[] };

/** Wraps a list request so that each row has its display text in `value`. */
const choices =
  <Row extends object>(read: () => Promise<Result<Row>>, textOf: (row: Row) => string) =>
  async () => {
    const { status, data } = await readAll(read());
    return { status, data: data.map((row) => ({ ...row, value: textOf(row) })) };
  };

export const readLinkTypes = choices(
  () => GET_MOBILE_TYPE_LINK_V1_ACTION({ search: '' }),
  ({ link_type_name }) => link_type_name,
);
export const readPaymentKinds = choices(
  () => GET_MOBILE_PAY_METHOD_V1_ACTION({ per_page: 999 }),
  ({ name_id }) => name_id,
);
export const readBanks = choices(
  () => GET_BANKS_ACTION({ per_page: 999, search: '' }),
  ({ name }) => name,
);
export async function readCurrencies() {
  const { status, data } = await GET_ONLINE_CURRENCIES_ACTION();
  return {
    status,
    data: data.map((row) => ({ ...row, id: row.currency_id, value: row.currency_name })),
  };
}

/** Uses the options from the route params, and reads them itself when the opener had none. */
export function useChoices<Row>(handed: Row[] = [], read: () => Promise<Result<Row>>) {
  const own = useRecord<Row[]>(read, { enabled: handed.length === 0 });
  return handed.length ? { ...own, data: handed, phase: 'ready' as const } : own;
}
