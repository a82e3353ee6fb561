/*
 * Feeds one set of form values, filled in for several kinds at once, to `paymentBody` and checks
 * that the fields of other kinds don't leak into the body.
 */
import { paymentBody, paymentValues } from './method';

/** Values in the fields of every kind, as after switching between kinds. */
const values = {
  ...paymentValues({ pp_currency_id: 'IDR', vt_production_mode: 1, instructions: 'Bayar hari ini' }),
  name: 'Kartu',
  bt_account_no: '123',
  cities: [
    { id: 12, city: 'Bogor' },
    { id: 7, city: 'Ambon' },
  ],
};

test.each([
  ['BT', undefined, 'bt_branch_code bt_account_no bt_account_name activate_unique_code', {}],
  ['CO', 'cd_name', 'cd_name cities cd_cities', { cd_name: 'Kartu', cities: '12,7', cd_cities: '12,7' }],
  ['PP', undefined, 'pp_user_name pp_password pp_signature pp_currency_id', { pp_currency_id: 'IDR' }],
  ['SN', 'vt_name', 'vt_name vt_server_key vt_client_key vt_production_mode', { vt_production_mode: 1 }],
  ['VT', undefined, 'name vt_server_key vt_client_key vt_production_mode', { name: 'Kartu' }],
])('a method of the kind %s sends only its own fields', (kind, alias, names, some) => {
  // The JSON round trip drops undefined keys, as sending would. `bt_bank_id` is unset here, so the
  // BT row doesn't list it. An undefined alias falls back to `name`.
  const body = JSON.parse(JSON.stringify(paymentBody(kind, values, alias)));
  // Both lists are sorted, so the order of the keys doesn't matter.
  expect(Object.keys(body).sort()).toEqual(['instructions', 'payment_type_id', ...names.split(' ')].sort());
  expect(body).toMatchObject({ payment_type_id: kind, instructions: 'Bayar hari ini', ...some });
});
