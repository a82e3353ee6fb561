import type { OnlinePaymentMethod } from '@/actions/onlinePayments';
import type { Choice } from '@/services/update';
import type { Flag, Id } from '@/state/records';
import { toFlag } from '@/utils/values';

type City = { id: Id; city: string };

/** The form values of all kinds of payment method. */
export type PaymentValues = {
  /** Bank transfer. */
  bt_bank_id?: Id;
  bt_branch_code: string;
  bt_account_no: string;
  bt_account_name: string;
  activate_unique_code: Flag;
  /** The display name, for cash on delivery and gateways. */
  name: string;
  cities: City[];
  /** PayPal. */
  pp_user_name: string;
  pp_password: string;
  pp_signature: string;
  pp_currency_id?: string;
  /** A gateway. */
  vt_server_key: string;
  vt_client_key: string;
  vt_production_mode: Flag;
  instructions: string;
};

/** A stored method's form values, or empty ones. */
export const paymentValues = (method: Partial<OnlinePaymentMethod> = {}): PaymentValues => ({
  bt_bank_id: method.bt_bank_id ?? undefined,
  bt_branch_code: method.bt_branch_code ?? '',
  bt_account_no: method.bt_account_no ?? '',
  bt_account_name: method.bt_account_name ?? '',
  activate_unique_code: toFlag(method.activate_unique_code),
  name: method.name ?? '',
  cities: (method.cities ?? []).map(({ id, city_id, city }) => ({ id: city_id ?? id!, city })),
  pp_user_name: method.pp_user_name ?? '',
  pp_password: method.pp_password ?? '',
  pp_signature: method.pp_signature ?? '',
  pp_currency_id: method.pp_currency_id ?? undefined,
  vt_server_key: method.vt_server_key ?? '',
  vt_client_key: method.vt_client_key ?? '',
  vt_production_mode: toFlag(method.vt_production_mode),
  instructions: method.instructions ?? '',
});

/** An account's number says nothing without its bank, nor a key without the one it belongs to. */
export const PAYMENT_CHOICES: Choice<PaymentValues>[] = [
  ['bt_bank_id', 'bt_branch_code', 'bt_account_no', 'bt_account_name'],
  ['pp_user_name', 'pp_password', 'pp_signature'],
  ['vt_server_key', 'vt_client_key', 'vt_production_mode'],
];

/** The request body, with only the fields of this kind. */
export function paymentBody(kind: string, values: PaymentValues, alias = 'name') {
  return { payment_type_id: kind, instructions: values.instructions, ...ofKind(kind, values, alias) };
}

function ofKind(kind: string, values: PaymentValues, alias: string) {
  if (kind === 'BT') {
    const { bt_bank_id, bt_branch_code, bt_account_no, bt_account_name, activate_unique_code } = values;
    return { bt_bank_id, bt_branch_code, bt_account_no, bt_account_name, activate_unique_code };
  }
  if (kind === 'CO') {
    const cities = values.cities.map(({ id }) => id).join();
    return { [alias]: values.name, cities, cd_cities: cities };
  }
  if (kind === 'PP') {
    const { pp_user_name, pp_password, pp_signature, pp_currency_id } = values;
    return { pp_user_name, pp_password, pp_signature, pp_currency_id };
  }
  const { vt_server_key, vt_client_key, vt_production_mode } = values;
  return { [alias]: values.name, vt_server_key, vt_client_key, vt_production_mode };
}
