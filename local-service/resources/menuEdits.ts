/*
 * Makes handlers that remove, reorder and rename rows of menu lists. The caller passes a function
 * that fetches the lists or rows, and the handlers change those arrays and rows in place.
 */
import { ok } from '../engine/responses';
import { flag, idList } from '../engine/lists';
import { Refusal, type Call, type Row } from '../engine/types';

export const removeFrom =
  (lists: (call: Call) => Row[][], key = 'id') =>
  (call: Call) => {
    const list = lists(call).find((rows) => rows.some((row) => String(row[key]) === call.id));
    if (!list) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
    list.splice(
      list.findIndex((row) => String(row[key]) === call.id),
      1,
    );
    return ok({});
  };

export const resort = (lists: (call: Call) => Row[][]) => (call: Call) => {
  const order = idList(call.body.sorted_ids ?? call.list);
  for (const list of lists(call)) {
    if (!list.some((row) => order.includes(String(row.id)))) continue;
    // Ids missing from the request give -1 and move to the front: sorted_ids 3, 1 turns rows 1, 2,
    // 3 into 2, 3, 1.
    list.sort((a, b) => order.indexOf(String(a.id)) - order.indexOf(String(b.id)));
    list.forEach((row, index) => 'view_sort' in row && (row.view_sort = index + 1));
  }
  return ok({});
};

export const rename = (rows: (call: Call) => Row[]) => (call: Call) => {
  const row = rows(call).find(
    (entry) => String(entry.id) === (call.id || String(call.body.group_id ?? call.body.category_id)),
  );
  if (!row) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  // Ids are stripped so that the body cannot overwrite the row's own. Fields nested under category
  // take the place of the plain ones.
  const { store_grabfood_id: _store, id: _id, must_be_selected, category, ...plain } = call.body;
  const { id: _own, ...fields }: Row = category ?? plain;
  Object.assign(
    row,
    fields,
    must_be_selected === undefined ? {} : { is_must_selected: flag(must_be_selected) },
  );
  return ok(row);
};
