import { ok } from '../engine/responses';
import { special, table, type TableRules } from '../engine/declare';
import { showNumber, withTexts } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { pageOf } from '../engine/query';
import { byId, grouped, findOr404 } from '../engine/relations';
import { callIn, targetStores } from '../engine/scope';
import { listRows, selectRows } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { fullName, resolveRef, unitsOf } from './productSearch';

const variantName = (call: Call, id: unknown) => byId(call, 'productvariants', Number(id))?.name ?? '';

const withPhotos = (variant: Row): Row => ({
  photos:
    variant.photos ??
    (variant.photo_md ? [{ id: variant.id, photo_md: variant.photo_md, photo_xs: variant.photo_xs }] : []),
});

const variants: TableRules = {
  sort: 'view_order',
  perPage: 100,
  show: ({ comission = 0, is_comission_percentage = 0, loyalty_points = 0, vweight = 0 }) => ({
    comission,
    is_comission_percentage,
    loyalty_points,
    vweight,
  }),
  detail: withPhotos,
  read: ({ file, weight, ...fields }, call, before) => {
    // Only one variant can be the default.
    if (before && flag(fields.is_default))
      for (const row of call.rows('productvariants'))
        if (row.product_id === before.product_id) row.is_default = 0;
    return {
      ...fields,
      ...(before && { product_id: before.product_id }),
      ...(weight !== undefined && { vweight: weight }),
      ...(file && { photos: file, photo_md: file[0]?.photo_md ?? '', photo_xs: file[0]?.photo_xs ?? '' }),
    };
  },
  removed: (variant, call) => {
    const left = call.rows('productvariants').some((row) => row.product_id === variant.product_id);
    const product = byId(call, 'product', variant.product_id);
    if (!left && product) Object.assign(product, { has_variant: 0, variant_label: '' });
  },
};

/** The response also carries the product's variant attributes and their options. */
const listVariants = (call: Call) => {
  const response = listRows('productvariants', variants, call);
  const product = byId(call, 'product', call.query.product_id);
  const names = (grouped(call, 'productvariants', 'product_id').get(product?.id) ?? []).map((variant) =>
    String(variant.name).split(','),
  );
  const types = String(product?.variant_label ?? '')
    .split(',')
    .filter(Boolean);
  const variant_label = Object.fromEntries(
    types.map((type, place) => [type, [...new Set(names.flatMap((parts) => parts[place] || []))]]),
  );
  return { ...response, body: { ...(response.body as Row), variant_label } };
};

const listUnits = (call: Call) => {
  const product = findOr404(call, 'product', call.query.product_id);
  const card = (variant?: Row): Row => ({
    name: variant?.name ?? product.name,
    photo_xs: (variant ?? product).photo_xs,
    uoms: unitsOf(call, product, variant),
  });
  if (!product.has_variant) return ok(card(), { has_variant: 0, meta: pageOf([product], {}).meta });
  const { part, meta } = pageOf(
    grouped(call, 'productvariants', 'product_id').get(product.id) ?? [],
    call.query,
  );
  return ok(part.map(card), { has_variant: 1, meta });
};

const pricesOf = (own: Row, converter: unknown): Row => {
  const times = Number(converter) || 1;
  return {
    buy_price: own.buy_price * times,
    sell_price: own.sell_price * times,
    sell_price_pos: own.sell_price_pos * times,
  };
};

const ownerOf = (call: Call): Row =>
  byId(call, 'productvariants', call.body.product_variant_id) ??
  findOr404(call, 'product', call.body.product_id);

/** Only one unit can be the default. */
function keepDefault(call: Call, unit: Row) {
  if (!flag(unit.default)) return;
  for (const other of call.rows('productuom'))
    if (
      other !== unit &&
      other.product_id === unit.product_id &&
      other.product_variant_id === unit.product_variant_id
    )
      other.default = 0;
}

/** A base unit has the id of its product, so other units start far above those. */
const FIRST_UNIT = 9_000_000;

/** Adds the unit to every variant under the same id, with prices derived from the variant's own. */
const addUnit = (call: Call) => {
  const product = findOr404(call, 'product', call.body.product_id);
  const converter = Number(call.body.converter) || 1;
  const id = Math.max(FIRST_UNIT, ...call.rows('productuom').map((unit) => unit.id)) + 1;
  const owners = grouped(call, 'productvariants', 'product_id').get(product.id) ?? [undefined];
  for (const variant of owners) {
    const unit = {
      ...call.body,
      ...(variant && pricesOf(variant, converter)),
      id,
      product_id: product.id,
      product_variant_id: variant?.id ?? 0,
      converter,
    };
    keepDefault(call, call.db.insert('productuom', unit, call.store));
  }
  return ok({});
};

/** Editing the base unit updates the product or variant itself. */
const saveUnit = (call: Call) => {
  const { id, product_id, product_variant_id, ...fields } = call.body;
  const variant = Number(product_variant_id || 0);
  const unit = call
    .rows('productuom')
    .find((row) => String(row.id) === String(id) && Number(row.product_variant_id || 0) === variant);
  if (unit) {
    keepDefault(
      call,
      Object.assign(unit, fields, { converter: Number(String(fields.converter).replaceAll(',', '')) || 1 }),
    );
    return ok(unit);
  }
  const { uom_id, uom_name, buy_price, sell_price, sell_price_pos } = fields;
  Object.assign(findOr404(call, 'product', product_id), { uom: uom_id, base_unit: { uom_id, uom_name } });
  return ok(Object.assign(ownerOf(call), { buy_price, sell_price, sell_price_pos }));
};

const removeUnit = (call: Call) => {
  const rows = call.rows('productuom');
  const left = rows.filter(({ id }) => String(id) !== call.id);
  if (left.length === rows.length)
    throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  rows.splice(0, rows.length, ...left);
  return ok({});
};

const pair = (row: Row, { query }: Call, other: string) =>
  String(row.product_id) === query.product_id && String(row[other]) === query[other];

const removePair = (name: string, other: string) => (call: Call) => {
  const rows = call.rows(name);
  const index = rows.findIndex((row) => pair(row, call, other));
  if (index < 0) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  rows.splice(index, 1);
  return ok({});
};

const saveSpecification = (call: Call) => {
  const { product_id, specification_id, value } = call.body;
  const known = call
    .rows('productspecifications')
    .find(
      (row) =>
        String(row.product_id) === String(product_id) &&
        String(row.specification_id) === String(specification_id),
    );
  return ok(
    known
      ? Object.assign(known, { value })
      : call.db.insert(
          'productspecifications',
          { product_id: Number(product_id), specification_id: Number(specification_id), value },
          call.store,
        ),
  );
};

const tier = (body: Row): Row => {
  const [product, variant] = String(body.product_ids ?? '').split('|');
  return {
    product_id: Number(product),
    product_variant_id: Number(variant) || 0,
    customer_type_id: body.customer_type_id ?? null,
    qty_from: body.qty_from,
    sell_price: body.sell_price,
  };
};

const material = (row: Row, call: Call): Row => {
  const found = resolveRef(call, row.material_ref ?? row.material_product_id);
  const name = found ? fullName(found.product, found.variant) : '';
  return {
    product_name: found?.product.name ?? '',
    product_variants_name: found?.variant?.name ?? '',
    item_name: name,
    photo_md: found?.product.photo_md ?? '',
    fuom_conversion: showNumber(row.uom_conversion),
    must_buy_from_franchisor: row.must_buy_from_franchisor ?? 0,
    is_materials_from_franchisor: row.is_materials_from_franchisor ?? 0,
  };
};

/** Grouped per variant, or in a single group if the product has none. */
const listMaterials = (call: Call) => {
  const product = findOr404(call, 'product', call.query.product_id);
  const rows = selectRows('productmaterials', { show: material }, call).map((row) =>
    withTexts(row, call.language),
  );
  const owners = product.has_variant
    ? (grouped(call, 'productvariants', 'product_id').get(product.id) ?? [])
    : [];
  const of = (id: number) => rows.filter((row) => Number(row.product_variant_id || 0) === id);
  const own = of(0);
  const material_groups = [
    ...(own.length || !owners.length ? [{ id: product.id, name: product.name, materials: own }] : []),
    ...owners.map((variant) => ({ id: variant.id, name: variant.name, materials: of(variant.id) })),
  ];
  const { part, meta } = pageOf(material_groups, call.query);
  return ok({ material_groups: part }, { meta });
};

const addMaterials = (call: Call) => {
  const { save_type, product_ids, material_product_ids, qty, uom, uom_conversion } = call.body;
  const here = resolveRef(call, product_ids);
  for (const store of targetStores(call)) {
    const there = callIn(store, call);
    const product =
      store.id === call.store.id
        ? here?.product
        : there.rows('product').find((row) => row.sku && row.sku === here?.product.sku);
    if (!product) continue;
    const [, variantId] = String(product_ids).split('|');
    const targets =
      save_type === 'all'
        ? there
            .rows('productvariants')
            .filter((row) => row.product_id === product.id)
            .map((row) => row.id)
        : [Number(variantId) || 0];
    for (const product_variant_id of targets.length ? targets : [0]) {
      for (const ref of idList(material_product_ids)) {
        const row = {
          product_id: product.id,
          product_variant_id,
          material_product_id: Number(ref.split('|')[0]),
          material_ref: ref,
          qty,
          uom,
          uom_conversion,
        };
        call.db.insert('productmaterials', row, store);
      }
    }
  }
  return ok({});
};

export const productParts = [
  table('/productvariants', variants),
  special('GET /productvariants', listVariants),
  special('DELETE /productvariantsphotos/{id}', () => ok({})),
  special('POST /productvariantsphotos/{id}', (call) => {
    for (const variant of call.rows('productvariants')) {
      const photos: Row[] = withPhotos(variant).photos;
      if (!photos.some((photo) => String(photo.id) === call.id)) continue;
      variant.photos = photos.filter((photo) => String(photo.id) !== call.id);
      Object.assign(variant, {
        photo_md: variant.photos[0]?.photo_md ?? '',
        photo_xs: variant.photos[0]?.photo_xs ?? '',
      });
    }
    return ok({});
  }),

  special('GET /productuom2', listUnits),
  table('/productuom'),
  special('POST /productuom', addUnit),
  special('PUT /productuom/update', saveUnit),
  special('DELETE /productuom/{id}', removeUnit),
  special('POST /productuom/prices', (call) => ok(pricesOf(ownerOf(call), call.body.converter))),
  special('GET /productuom/settings', (call) =>
    ok({ dynamic_uom_prices: findOr404(call, 'product', call.query.product_id).dynamic_uom_prices ?? 0 }),
  ),
  special('POST /productuom/settings/update', (call) => {
    const product = findOr404(call, 'product', call.body.product_id);
    product.dynamic_uom_prices = flag(call.body.dynamic_uom_prices);
    return ok({ dynamic_uom_prices: product.dynamic_uom_prices });
  }),

  table('/productserials', {
    search: ['serial_no'],
    show: (row, call) => ({ product_variant_name: variantName(call, row.product_variant_id) }),
    read: (body, _call, before) => ({
      status: 'A',
      is_closedorders: 0,
      order_no: '',
      is_stockincomings: 0,
      is_stockoutgoings: 0,
      stock_in_out_ref: '',
      ...before,
      ...body,
      product_id: Number(body.product_id ?? before?.product_id),
    }),
  }),

  table('/productspecifications', {
    show: (row, call) => ({
      name: byId(call, 'specification', row.specification_id)?.name ?? '',
      detail: { value: row.value },
    }),
  }),
  special('POST /productspecifications', (call) =>
    String(call.body._method).toUpperCase() === 'DELETE'
      ? removePair('productspecifications', 'specification_id')(call)
      : saveSpecification(call),
  ),
  special('PUT /productspecifications', saveSpecification),

  table('/productrelateds', {
    show: (row, call) => {
      const { name, sku, product_group_name, photo_md } = byId(call, 'product', row.rel_product_id) ?? {};
      return { name, sku, product_group_name, photo_md };
    },
  }),
  special('POST /productrelateds', (call) => {
    const product_id = Number(call.body.product_id);
    const tied = grouped(call, 'productrelateds', 'product_id').get(product_id) ?? [];
    for (const id of idList(call.body.product_ids))
      if (!tied.some((row) => row.rel_product_id === Number(id)))
        call.db.insert('productrelateds', { product_id, rel_product_id: Number(id) }, call.store);
    return ok({});
  }),
  special('DELETE /productrelateds', removePair('productrelateds', 'rel_product_id')),

  table('/productpricetiers', {
    show: (row, call) => ({
      customer_type_name: byId(call, 'customertype', row.customer_type_id)?.name ?? '',
      product_variant_name: variantName(call, row.product_variant_id),
    }),
    read: (body) => tier(body),
  }),

  table('/productmaterials', { show: material }),
  special('GET /productmaterials', listMaterials),
  special('POST /productmaterials', addMaterials),
];
