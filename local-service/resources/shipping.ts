import { ok, refuse } from '../engine/responses';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { showNumber, withTexts } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { listRows, showRow } from '../engine/tables';
import type { Call, Row, ServiceResponse } from '../engine/types';

const rate: TableRules = {
  sort: '-id',
  search: ['postal_code', 'country_name', 'state_name', 'city_name'],
  ignore: ['international'],
  under: 'courier_id',
  show: (row, call) => ({
    country_name: row.country_id ? call.db.find('country', row.country_id)?.name : '',
    state_name: row.state_id ? call.db.find('state', row.state_id)?.name : '',
    city_name: row.city_id ? call.db.find('city', row.city_id)?.city : '',
    city_district: '',
    ftariff: showNumber(row.tariff),
  }),
};

const courierOf = (call: Call, tables: string[], id: unknown) =>
  tables.flatMap((table) => call.rows(table)).find((row) => String(row.courier_id) === String(id));

/** The courier is identified in the path, or by `courier_id` in the query. */
const onCourier =
  (tables: string[], change: (row: Row, call: Call) => void) =>
  (call: Call): ServiceResponse => {
    const row = courierOf(call, tables, call.id || call.query.courier_id);
    if (!row) return refuse(404, call.say('Kurir tidak ditemukan', 'Courier not found'));
    change(row, call);
    return ok(withTexts(row, call.language));
  };

const ALL = ['shippingcourier', 'postalcodecourier'];

const remove = (name: string) =>
  onCourier([name], (row, call) => {
    const rows = call.rows(name);
    rows.splice(rows.indexOf(row), 1);
  });

const OWN_KINDS = ['000', '001', '002', '111', '222', '333'];

/** Adds a catalogue courier, or a custom one if the name is not in the catalogue. */
function addCourier(call: Call, name: string, sent: Row): Row {
  const international = flag(sent.international);
  const catalogue =
    name === 'postalcodecourier'
      ? 'postalcourier'
      : international
        ? 'internationalcourier'
        : 'domesticcourier';
  const named = OWN_KINDS.includes(String(sent.courier_id));
  const known = named ? undefined : call.db.find(catalogue, sent.courier_id ?? '');
  const { id: _id, ...fields } = known ?? {};
  const courier_id = known?.id ?? 400 + call.rows(name).length + 1;
  return call.db.insert(
    name,
    {
      name: sent.courier_name,
      is_custom: known?.service ? 0 : 1,
      auto: 1,
      service: [],
      ...fields,
      courier_id,
      international,
      additional_fee: 0,
      service_types: '',
      service_selected: [],
    },
    call.store,
  );
}

const addRate = (call: Call) => {
  const { shipping_countries, shipping_state_id, shipping_cities, postal_codes, ...fields } = call.body;
  const place = {
    country_id: shipping_countries ?? null,
    state_id: Number(shipping_state_id) || null,
    city_id: Number(shipping_cities) || null,
    postal_code: postal_codes ?? null,
  };
  return ok(
    showRow(
      call.db.insert(
        'shippingrate',
        { ...fields, ...place, courier_id: Number(fields.courier_id), tariff: Number(fields.tariff) },
        call.store,
      ),
      rate,
      call,
    ),
  );
};

const changeRate = (call: Call) => {
  const row = call.db.get('shippingrate', call.id, call.store);
  const { tariff, shipping_country_id, state_id, shipping_city_id } = call.body;
  Object.assign(
    row,
    { tariff: Number(tariff) },
    shipping_country_id && { country_id: shipping_country_id },
    state_id && { state_id: Number(state_id), city_id: Number(shipping_city_id) || null },
  );
  return ok(showRow(row, rate, call));
};

const removeRate = (call: Call) => {
  const rows = call.rows('shippingrate');
  const index = rows.findIndex((row) => String(row.id) === (call.id || call.query.id));
  if (index < 0) return refuse(404, call.say('Tarif tidak ditemukan', 'Rate not found'));
  rows.splice(index, 1);
  return ok({});
};

const free = (name: string, taken: string): TableRules => ({
  search: ['name'],
  perPage: 100,
  where: (row, call) => name !== 'domestic' || !courierOf(call, [taken], row.id),
});

/** Changes what the body names. */
function changeCourier(row: Row, { body }: Call) {
  const { name, additional_fee, service_types } = body;
  if (name) row.name = name;
  if (additional_fee !== undefined) row.additional_fee = Number(additional_fee) || 0;
  if (service_types) row.service_types = service_types;
}

export const shipping = [
  settings('/shippings/freeshipping', 'freeShipping'),
  view('/shippings/domestic', 'shippingcourier', { perPage: 100, where: (row) => !row.international }),
  view('/shippings/international', 'shippingcourier', {
    perPage: 100,
    where: (row) => row.international === 1,
  }),
  table('/shippingpostalcodes', { perPage: 100 }),
  special('GET /shippingpostalcodes', (call) =>
    listRows('postalcodecourier', { search: ['name'], perPage: 100 }, call),
  ),
  view('/shippings/domestic/getcourier', 'domesticcourier', free('domestic', 'shippingcourier')),
  view(
    '/shippings/international/getcourier',
    'internationalcourier',
    free('international', 'shippingcourier'),
  ),
  view('/shippingpostalcodes/postalcodelist', 'postalcourier', free('postal', 'postalcodecourier')),
  special(
    'GET /shippings/domestic/detail/{id}',
    onCourier(ALL, () => undefined),
  ),

  special('POST /shippings/store', (call) => ok(addCourier(call, 'shippingcourier', call.body))),
  special('POST /shippings/store/multiple', (call) =>
    ok(call.list.map((sent) => addCourier(call, 'shippingcourier', sent))),
  ),
  special('POST /shippingpostalcodes/store', (call) => ok(addCourier(call, 'postalcodecourier', call.body))),
  special('PUT /shippings/updateattr/{id}', onCourier(ALL, changeCourier)),
  special('PUT /shippingpostalcodes/updateattr/{id}', onCourier(['postalcodecourier'], changeCourier)),
  special(
    'POST /shippings/domestic/service/update/{id}',
    onCourier(ALL, (row, { body }) => {
      row.service_selected = idList(body.courier_service_id).map((id) => ({
        courier_service_id: Number(id),
      }));
    }),
  ),
  special('PUT /shippings/updatename/{id}', onCourier(['shippingcourier'], changeCourier)),
  special('DELETE /shippings/delete', remove('shippingcourier')),
  special('DELETE /shippingpostalcodes/removecourier/{id}', remove('postalcodecourier')),

  view('/shippings/shippingrate/bycourier', 'shippingrate', { ...rate, under: undefined }),
  view('/shippingrate/bycourier', 'shippingrate', rate),
  special('POST /shippings/shippingrate/store', addRate),
  special('POST /shippingrate/store', addRate),
  special('PUT /shippings/shippingrate/updateallatribute/{id}', changeRate),
  special('PUT /shippingrate/updatetariff/{id}', changeRate),
  special('DELETE /shippings/shippingrate/delete', removeRate),
  special('DELETE /shippingrate/delete/{id}', removeRate),
];
