/*
 * Turns product references from a request into document lines, then names, edits and totals those
 * lines and manages attachments. `newLines` stores ids and quantities, leaving prices to its
 * caller's callback, and `lineNames` looks the names up again when a document is shown. Lines and
 * attachments draw their ids from one counter kept in the settings. The edit functions change the
 * arrays and rows they are given, so the caller recomputes any stored totals afterwards.
 */
import { idList, sum } from '../engine/lists';
import { byId } from '../engine/relations';
import { Refusal, type Call, type Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { goodsOf } from './packetParts';
import { fullName, resolveRef } from './productSearch';

/** Helpers shared by all document types: lines, totals, payments, attachments. */

const number = (value: unknown) => Number(value) || 0;

/** Line ids are unique across all documents. */
export const nextLineId = ({ settings }: Call): number =>
  (settings.last_line_id = (settings.last_line_id ?? 9_000_000) + 1);

/**
 * `refs` looks like "12,34|5"; `qty` is one quantity for all lines, or one per line. The body names the unit of each, and
 * `more` gets its prices.
 */
export function newLines(
  call: Call,
  refs: unknown,
  qty: unknown,
  more: (own: Row, index: number) => Row = () => ({}),
): Row[] {
  // A line without its own quantity takes the first one: "3,1" for three products gives 3, 1 and
  // 3, and a single "2" applies to all.
  const amounts = String(qty ?? 1).split(',');
  const units = String(call.body.product_uom_id ?? '').split(',');
  if (!idList(refs).length) throw new Refusal(422, call.say('Pilih produk dahulu', 'Choose a product first'));
  return idList(refs).map((ref, index) => {
    const found = resolveRef(call, ref);
    // One unknown product stops the whole request, so the caller never gets a partial list.
    if (!found) throw new Refusal(422, call.say('Produk tidak ditemukan', 'Product not found'));
    const { product, variant } = found;
    const line = {
      id: nextLineId(call),
      product_id: product.id,
      product_variant_id: variant?.id ?? 0,
      product_uom_id: number(units[index]) || null,
      qty: number(amounts[index] ?? amounts[0]),
    };
    // The callback sees the variant's fields, or the product's if there is no variant, with the
    // unit's fields on top. What it returns is spread last and can replace fields of the line.
    return { ...line, ...more({ ...(variant ?? product), ...goodsOf(line, call).unit }, index) };
  });
}

/**
 * Works for product lines and packet lines alike: without a product, the item name and the
 * all-in-one photo come from the packet. The undefined `product_uom_id` hides the line's own value
 * when the result is spread over the line.
 */
export function lineNames(call: Call, line: Row): Row {
  const product = byId(call, 'product', line.product_id);
  const variant = byId(call, 'productvariants', line.product_variant_id);
  const photo = variant?.photo_md || product?.photo_md || '';
  const combo = byId(call, 'productcombo', line.product_combo_id);
  return {
    product_name: product?.name ?? '',
    product_variant_name: variant?.name ?? '',
    product_sku: product?.sku ?? '',
    product_variant_sku: variant?.sku ?? '',
    product_combo_name: combo?.name ?? '',
    product_item: product ? fullName(product, variant) : (combo?.name ?? ''),
    product_photo_md: photo,
    photo_md: photo,
    all_in_one_photo_md: photo || combo?.photo_md || '',
    uom_name: goodsOf(line, call).unit?.uom_name ?? '',
    product_uom_id: undefined,
  };
}

export const findLine = (call: Call, lines: Row[], id: unknown): Row => {
  const line = lines.find((row) => String(row.id) === String(id));
  if (!line) throw new Refusal(404, call.say('Baris tidak ditemukan', 'Line not found'));
  return line;
};

/** A quantity of 0 or less removes the line. */
export function editLine(call: Call, lines: Row[], id: unknown, changes: Row) {
  const line = findLine(call, lines, id);
  // A change without a quantity keeps the present one, while text that is not a number counts as 0
  // and so removes the line.
  const qty = changes.qty === undefined ? line.qty : number(changes.qty);
  if (qty <= 0) lines.splice(lines.indexOf(line), 1);
  else Object.assign(line, changes, { qty });
}

/**
 * Two pieces at 5000 with a discount of 1000 add 9000. Missing or non-numeric values count as 0,
 * and an empty list has no lines to add.
 */
export const linesTotal = (lines: Row[]) =>
  sum(lines, (line) => number(line.qty) * number(line.price) - number(line.discount));

export const attach = (call: Call, document: Row): Row => {
  const file = { ...storeUpload(call), id: nextLineId(call) };
  document.attachment.push(file);
  return file;
};

export function detach(call: Call, documents: Row[]) {
  // The request names only the attachment, so its owner is searched for among the given documents.
  // Ids are compared as text because `call.id` is text.
  const owner = documents.find((row) => row.attachment.some((file: Row) => String(file.id) === call.id));
  if (!owner) throw new Refusal(404, call.say('Lampiran tidak ditemukan', 'Attachment not found'));
  owner.attachment = owner.attachment.filter((file: Row) => String(file.id) !== call.id);
}
