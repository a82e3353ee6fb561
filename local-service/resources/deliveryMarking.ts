/*
 * Manages the price markings of products and packets per delivery partner and works out the marked
 * price when a row is shown. Each marking row ties one item to one partner. A packet is stored
 * with a null product_id, and that field later decides which table the item is read from and which
 * goods can still be added.
 */
import { ok } from '../engine/responses';
import type { TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag } from '../engine/lists';
import { byId, grouped, findOr404 } from '../engine/relations';
import type { Call, Row } from '../engine/types';

export const marked: TableRules = {
  search: ['item_name'],
  show: (row, call) => {
    // Products and packets have separate ids, so item_id means nothing until product_id has told
    // which table to use.
    const item = byId(call, row.product_id ? 'product' : 'productcombo', row.item_id);
    const price = item?.sell_price_pos ?? 0;
    // The marking is either a fixed amount or a share of the price. At a price of 20000, 10
    // percent is 2000, which gives 18000 for marking_type 2 and 22000 otherwise. The sign of a
    // percentage is ignored, since marking_type sets the direction.
    const part =
      Number(row.marking_amount_type) === 1
        ? Number(row.marking_price)
        : (price * Math.abs(Number(row.marking_percentage))) / 100;
    return {
      item_name: item?.name ?? '',
      item_photo_md: item?.photo_md ?? '',
      fitem_sell_price: showNumber(price),
      fitem_sell_price_with_marking: showNumber(Number(row.marking_type) === 2 ? price - part : price + part),
      ojek_online_food_name:
        call.rows('ojekonlinemarking').find((entry) => entry.ojek_online_food_id === row.ojek_online_food_id)
          ?.ojek_online_food_name ?? '',
    };
  },
};

export const services = (row: Row, call: Call) => ({
  total_item:
    grouped(call, 'ojekonlinemarkingitem', 'ojek_online_food_id').get(row.ojek_online_food_id)?.length ?? 0,
});

export const setService = (call: Call) => {
  const row = call
    .rows('ojekonlinemarking')
    .find((entry) => String(entry.ojek_online_food_id) === String(call.body.ojek_online_food_id));
  // Without a matching partner the values land on a throwaway object, and the answer is empty.
  Object.assign(row ?? {}, call.body);
  return ok({ ...row, ...(row && services(row, call)) });
};

export const markItems = (call: Call) => {
  const {
    items = [],
    ojek_online_food_id,
    marking_type = 1,
    marking_amount_type = 2,
    marking_price = '0',
    marking_percentage = '0',
  } = call.body;
  for (const item of items as Row[]) {
    // Items come as bare ids or as objects with an id. Storing a number matters, because
    // candidates compares item_id strictly with the id of the row.
    const id = Number(typeof item === 'object' ? item.id : item);
    call.db.insert(
      'ojekonlinemarkingitem',
      {
        item_id: id,
        product_id: flag(item.is_product_combo) ? null : id,
        ojek_online_food_id: Number(ojek_online_food_id),
        marking_type,
        marking_amount_type,
        marking_price,
        marking_percentage,
      },
      call.store,
    );
  }
  return ok({});
};

export const remark = (call: Call) => {
  // Everything in the body besides the items is written onto each listed row, so fields that were
  // not sent keep their values.
  const { items = [], ...marking } = call.body;
  for (const item of items as Row[])
    Object.assign(findOr404(call, 'ojekonlinemarkingitem', item.ojek_online_marking_price_item_id), marking);
  return ok({});
};

/** Excludes items that are already listed with the delivery partner. */
export const candidates = (name: string): TableRules => ({
  search: ['name', 'sku'],
  ignore: ['ojek_online_food_id', 'isPaket'],
  // Both the id and the kind must match: a listed product 5 is hidden among products, but packet 5
  // can still be chosen. The partner's id is turned into text because the query holds text.
  where: (row, call) =>
    !call
      .rows('ojekonlinemarkingitem')
      .some(
        (entry) =>
          entry.item_id === row.id &&
          !!entry.product_id === (name === 'product') &&
          String(entry.ojek_online_food_id) === call.query.ojek_online_food_id,
      ),
  show: (row) => (name === 'product' ? { product_id: row.id } : {}),
});
