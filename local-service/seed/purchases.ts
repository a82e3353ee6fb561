/*
 * Seeds the chart of accounts, the purchases and the returns made from them. The three account
 * tables come from one nested constant, in which the order of the entries provides the ids.
 * Purchases get their lines from a helper that takes a callback for the fields a kind of document
 * adds. Products and suppliers must exist before purchases, and purchases before returns.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import { sum } from '../engine/lists';
import type { Row } from '../engine/types';
import { cents } from './amounts';

/** Main groups of accounts, their subgroups, and accounts with numbers. */
const ACCOUNTS: Record<string, Record<string, [number, string][]>> = {
  Aktiva: {
    'Kas & Bank': [
      [1101, 'Kas Toko'],
      [1102, 'Kas Kecil'],
      [1103, 'Rekening Operasional'],
    ],
    Piutang: [[1201, 'Piutang Usaha']],
    Persediaan: [[1301, 'Persediaan Barang']],
  },
  Kewajiban: { 'Hutang Lancar': [[2101, 'Hutang Usaha']] },
  Modal: { Modal: [[3101, 'Modal Pemilik']] },
  Pendapatan: {
    Penjualan: [
      [4101, 'Penjualan Toko'],
      [4102, 'Penjualan Online'],
    ],
  },
  Beban: {
    Operasional: [
      [5101, 'Listrik & Air'],
      [5102, 'Sewa'],
      [5103, 'Gaji'],
    ],
  },
};

/**
 * One entry for each subgroup, with the place of its main group as group_id: "Hutang Lancar" gets
 * 2. Accounts refer to a subgroup by its place in this flat list, where the same one is number 4,
 * so the two numbers must not be mixed up.
 */
const groups = Object.entries(ACCOUNTS).flatMap(([main, below], index) =>
  Object.keys(below).map((account_group) => ({ main, group_id: index + 1, account_group })),
);

/** Document lines for products that track inventory. */
export function stockLines(
  { rows, random }: Seeding,
  id: number,
  more: (product: Row, qty: number) => Row = () => ({}),
): Row[] {
  // Lines have 0 as product_variant_id, so products that are sold as variants are left out.
  const stocked = rows('product').filter((product) => product.track_inventory && !product.has_variant);
  // Without any stocked product the list is empty, which avoids picking from nothing. The same
  // product can turn up on more than one line.
  return Array.from({ length: stocked.length ? random.between(2, 5) : 0 }, (_, index) => {
    const product = random.pick(stocked);
    const qty = random.between(2, 12) * 2;
    // Line ids start at 100 times the document's id, so document 3 begins at 300 and doesn't meet
    // document 4. The extra fields come last and can replace the ones above them.
    return {
      id: id * 100 + index,
      product_id: product.id,
      product_variant_id: 0,
      qty,
      ...more(product, qty),
    };
  });
}

function purchases(seeding: Seeding): Row[] {
  const { random, rows, now, store } = seeding;
  return Array.from({ length: 46 }, (_, index) => {
    // One purchase every two days, oldest first: index 0 is 92 days back and index 45 is 2 days
    // back.
    const back = 92 - index * 2;
    const day = addDays(now, -back);
    // Purchases older than 14 days are finished. Among the newer ones, indexes 41 and 44 are too,
    // so recent days show both kinds.
    const isDone = back > 14 || index % 3 === 2;
    // A finished purchase is "Z", or "X" in about 8 of 100 cases. "P" stands twice in the list of
    // open states, which makes it twice as likely as each of the others.
    const status = isDone ? (random.chance(0.08) ? 'X' : 'Z') : random.pick(['P', 'P', 'S', 'T', 'R']);
    const orderitems = stockLines(seeding, index + 1, (product) => ({
      price: product.buy_price,
      sell_price: product.sell_price,
      discount: 0,
      expired_date: null,
    }));
    const supplier = random.pick(rows('supplier'));
    const subtotal = cents(sum(orderitems, (line) => line.qty * line.price));
    const paid = status === 'Z';
    // "Z" is paid in full and "R" about half, to the nearest thousand: a subtotal of 345,000 gives
    // 173,000. Any other status pays 0, and then the list of payments stays empty.
    const paid_amount = paid ? subtotal : status === 'R' ? Math.round(subtotal / 2000) * 1000 : 0;
    return {
      purchase_no: `PO-${1001 + index}`,
      purchase_date: toTime(day),
      supplier_id: supplier.id,
      currency_id: store.currency_id,
      notes: '',
      status,
      is_paid: paid ? 1 : 0,
      subtotal,
      tax_amount: 0,
      has_discount: false,
      discount_amount: 0,
      discount_percent: 0,
      total_amount: subtotal,
      paid_amount,
      received_date: paid ? toDate(addDays(day, 2)) : null,
      received_no: paid ? `SJ-${5001 + index}` : '',
      orderitems,
      attachment: [],
      payments: paid_amount
        ? [
            {
              id: index + 501,
              payment_account_name_id: 1,
              payment_ref: `TRF-${index + 1}`,
              payment_amount: paid_amount,
              user_name: 'Dewi Lestari',
              created_time: toTime(addDays(day, paid ? 3 : 0)),
              modified_time: null,
              modified_by: null,
            },
          ]
        : [],
      modified_time: toTime(addDays(day, 3)),
    };
  });
}

export const purchasing: DomainSeed = {
  store: {
    // The account_group_id is the place in groups, counted from 1, and accountgroup lists its rows
    // in the same order. Changing the order in one of them alone would put accounts under the
    // wrong subgroup.
    account: () =>
      groups.flatMap(({ main, account_group }, group) =>
        ACCOUNTS[main]![account_group]!.map(([account_no, account_name]) => ({
          account_no: String(account_no),
          account_name,
          account_group_id: group + 1,
          is_cash: account_group === 'Kas & Bank' ? 1 : 0,
        })),
      ),
    accountgroup: () => groups.map(({ group_id, account_group }) => ({ group_id, account_group })),
    accountmain: () =>
      Object.keys(ACCOUNTS).map((group_name, index) => ({ group_id: index + 1, group_name })),
    purchase: purchases,
    // Looks at the last 14 purchases with status "Z" and takes every third, so five returns at
    // most. The index in the second step counts just those kept, which leaves no gaps after
    // PR-1001. From the fourth return on, the status is "P".
    purchasereturn: ({ rows, random }) =>
      rows('purchase')
        .filter((purchase) => purchase.status === 'Z')
        .slice(-14)
        .filter((_, index) => index % 3 === 0)
        .map((purchase, index) => {
          // One piece of the first line goes back. A purchase has no lines if the store stocks
          // nothing, and its return then has no items either.
          const line = purchase.orderitems[0];
          return {
            return_no: `PR-${1001 + index}`,
            return_date: purchase.modified_time,
            status: index < 3 ? random.pick(['Z', 'X']) : 'P',
            supplier_id: purchase.supplier_id,
            order_id: purchase.id,
            notes: '',
            is_paid: 0,
            payment_account_no: '',
            payment_date: null,
            returnitems: line
              ? [
                  {
                    id: index * 10 + 1,
                    purchase_order_item_id: line.id,
                    product_id: line.product_id,
                    product_variant_id: 0,
                    qty: 1,
                    ordered_qty: line.qty,
                    price: line.price,
                    reason: 'Barang rusak',
                    restore_to_stock: 1,
                  },
                ]
              : [],
          };
        }),
  },
  settings: () => ({ purchase_or_capital: 1, account_id: 3 }),
};
