/*
 * Seeds the stock side of a store: incoming, outgoing and production documents, stock counts,
 * transfers from other stores and the ledger of movements. The ledger invents nothing itself; it
 * reads the order, product and stockinouts rows and turns them into signed quantities. A change to
 * the documents therefore shows up in the ledger as well.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import type { Row } from '../engine/types';
import { stockLines } from './purchases';
import { MAIN_STORE } from './stores';

/**
 * Number prefix per type code. A new code in the documents needs an entry here and in KIND.
 */
const PREFIX: Record<string, string> = { I: 'SI', O: 'SO', P: 'SP' };

/** One stock document per type code, oldest first; the last ones are drafts. */
function documents(seeding: Seeding): Row[] {
  const { random, now, rows, store } = seeding;
  // Twenty codes, dated three days apart: index 0 lies 60 days back and index 19 three days back.
  const types = 'IOIPIIOIPOIIOIPIOIIO'.split('');
  return types.map((type, index) => {
    // With the codes above, this makes indexes 6, 9 and 12 transfers, in the main store only. A
    // transfer has a target store and no reason; other outgoing documents have a reason and no
    // target.
    const transfer = type === 'O' && index % 3 === 0 && store.id === MAIN_STORE;
    // Indexes 16 to 19 are drafts. Earlier ones are mostly 'P', with a 0.1 chance of 'X', and only
    // 'P' reaches the ledger.
    const status = index >= types.length - 4 ? 'D' : random.chance(0.1) ? 'X' : 'P';
    return {
      trans_no: `${PREFIX[type]}-${1001 + index}`,
      type,
      status,
      date: toDate(addDays(now, -(types.length - index) * 3)),
      note: '',
      created_by: random.pick(['Budi Santoso', 'Dewi Lestari']),
      supplier_id: type === 'I' ? random.pick(rows('supplier')).id : null,
      to_store_id: transfer ? 102 : null,
      reason_id: type === 'O' && !transfer ? random.between(1, 4) : null,
      reason_other: '',
      already_post_to_profitloss: 0,
      items: stockLines(seeding, 500 + index, (product) => ({
        new_buy_price: product.buy_price,
        sell_price: product.sell_price,
        rack: '',
        serials: '',
        expired_date: null,
      })),
    };
  });
}

/**
 * Ledger type and sign per code; the sign turns a document's quantity into a gain or a loss.
 */
const KIND: Record<string, [string, number]> = {
  I: ['INCOMING', 1],
  O: ['OUTGOING', -1],
  P: ['PRODUCTION_IN', 1],
};

/** Past stock movements, derived from sales and posted documents. */
function ledger({ rows }: Seeding): Row[] {
  // Sales of products without stock tracking must leave no movement, so order lines are checked
  // against this set.
  const stocked = new Set(
    rows('product')
      .filter((product) => product.track_inventory)
      .map((product) => product.id),
  );
  const of = (line: Row, qty: number, rest: Row): Row => ({
    product_id: line.product_id,
    product_variant_id: line.product_variant_id,
    qty,
    ...rest,
  });
  // Only orders with status 'Z' count. A sold quantity of 3 becomes -3.
  const sold = rows('order')
    .filter((order) => order.status === 'Z')
    .flatMap((order) =>
      order.orderitems
        .filter((line: Row) => stocked.has(line.product_id))
        .map((line: Row) =>
          of(line, -line.qty, {
            time: order.order_date,
            type: order.order_source === 'P' ? 'POS_SALE' : 'ONLINE_SALE',
            ref_no: order.order_no,
            id_data: order.id,
            status: 'Z',
          }),
        ),
    );
  const moved = rows('stockinouts')
    .filter((document) => document.status === 'P')
    .flatMap((document) => {
      // The assertion holds because documents uses just the codes I, O and P.
      const [type, sign] = KIND[document.type]!;
      return document.items.map((line: Row) =>
        of(line, sign * line.qty, {
          time: `${document.date} 09:00:00`,
          type,
          ref_no: document.trans_no,
          id_data: document.id,
          status: 'P',
        }),
      );
    });
  // Times are compared as text, which gives time order only while both sources write the year
  // first and pad their numbers. That is why a document's date gets a full time of day appended.
  return [...sold, ...moved].sort((a, b) => a.time.localeCompare(b.time));
}

export const inventory: DomainSeed = {
  shared: {
    // Ids 1 to 4 match the range that documents draws reason_id from.
    outgoingreason: () => [
      ...['Rusak', 'Kedaluwarsa', 'Hilang', 'Dipakai sendiri'].map((name, index) => ({
        id: index + 1,
        name,
      })),
      { id: 100, name: 'Lainnya' },
    ],
  },
  store: {
    stockinouts: documents,
    stockledger: ledger,
    // Zero days back is falsy, so today's count is the one draft. The system quantity differs from
    // the counted one by at most 1: a count of 3 gives 2, 4 gives 4 and 5 gives 6.
    stockopname: (seeding) =>
      [40, 26, 12, 5, 0].map((back, index) => ({
        trans_no: `OP-${1001 + index}`,
        status: back ? 'P' : 'D',
        date: toDate(addDays(seeding.now, -back)),
        note: index === 1 ? 'Akhir bulan' : '',
        created_by: 'Budi Santoso',
        already_post_to_profitloss: index < 2 ? 1 : 0,
        items: stockLines(seeding, 800 + index, (_product, qty) => ({
          qty_sys: qty + (qty % 3) - 1,
          time: '09:30',
        })),
      })),
    /** Incoming transfers from other stores. */
    stockinoutstransfer: (seeding) =>
      [9, 4, 1].map((back, index) => {
        const date = toDate(addDays(seeding.now, -back));
        // The transfer from nine days ago is received, one day after it was sent; those from four
        // days and one day ago still wait, with no receiver or date.
        const open = back < 9;
        return {
          in_out_id: 7001 + index,
          trans_no: `TR-${1001 + index}`,
          date,
          ref_status: open ? 'D' : 'P',
          ref_date: open ? null : toDate(addDays(seeding.now, -back + 1)),
          received_by: open ? '' : 'Budi Santoso',
          ref_store_name: 'Kopi Senja Bandung',
          note: '',
          posted_time: toTime(addDays(seeding.now, -back)),
          itemsref: stockLines(seeding, 900 + index),
        };
      }),
  },
  settings: () => ({ stock_alert_to_emails: 'gudang@kopi-senja.test' }),
};
