/*
 * Seeds weekly payouts for sales paid online, the stores won through referrals and the payout bank
 * account. Payout figures are computed from the store's own order rows, so they agree with its
 * sales. Fees are taken per payment type, and a flat transfer fee is then deducted once per
 * payout.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import { sum } from '../engine/lists';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { MAIN_STORE } from './stores';

/** The payment types that are settled through the service. */
export const ONLINE: Record<string, [kind: number, name: string, fee: number]> = {
  QR: [1, 'Penjualan QRIS', 0.007],
  CD: [2, 'Penjualan Kartu Debit', 0.01],
};

const TRANSFER_FEE = 6500;

/** One payout a week, made of the sales that were paid online. */
function settlements({ rows, now, store }: Seeding): Row[] {
  const sales = rows('order').filter((order) => order.status === 'Z' && ONLINE[order.payment_type_id]);
  // Gives each store above the main one its own block of 1,000 ids: a store id one higher starts
  // at 1001, while the main store starts at 1.
  const base = Math.max(0, store.id - MAIN_STORE) * 1000;
  // Counts weeks back from 12 to 1, so the rows run from oldest to newest.
  return Array.from({ length: 12 }, (_, index) => 12 - index).map((back) => {
    const id = base + 13 - back;
    const start_date = toDate(addDays(now, -7 * back));
    // Six days after the start, both ends included. The latest week ends yesterday, and
    // neighbouring weeks neither overlap nor leave a gap.
    const end = addDays(now, -7 * back + 6);
    const end_date = toDate(end);
    // Dates are compared as text. The time is cut off for the upper bound because a date with a
    // time sorts after the bare date, which would drop sales on the last day.
    const week = sales.filter(
      ({ order_date }) => order_date >= start_date && order_date.slice(0, 10) <= end_date,
    );
    const details: Row[] = Object.entries(ONLINE).map(([type, [trans_type_id, description, fee]]) => {
      const gross_amount = sum(
        week.filter((order) => order.payment_type_id === type),
        (order) => order.total_amount,
      );
      // On 100,000 by QR the fee is 700 and 99,300 remains.
      const trans_fee = Math.round(gross_amount * fee);
      return {
        id: id * 10 + trans_type_id,
        trans_type_id,
        description,
        gross_amount,
        trans_fee,
        nett_amount: gross_amount - trans_fee,
        settlement_amount: gross_amount - trans_fee,
      };
    });
    // Uses type 0, so payout 12 has line ids 120, 121 and 122. The amount is negative so that the
    // sum below subtracts it; a week without sales comes to -6500.
    details.push({
      id: id * 10,
      trans_type_id: 0,
      description: 'Biaya transfer',
      gross_amount: 0,
      trans_fee: TRANSFER_FEE,
      nett_amount: -TRANSFER_FEE,
      settlement_amount: -TRANSFER_FEE,
    });
    // The latest week is still open; earlier ones were settled two days after they ended.
    const paid = back > 1;
    return {
      id,
      start_date,
      end_date,
      settlement_amount: sum(details, (line) => line.settlement_amount),
      settled_status: paid ? 1 : 0,
      settlement_date: paid ? toTime(addDays(end, 2)) : null,
      details,
    };
  });
}

const REFERRED = ['Warung Bu Tini', 'Toko Kelontong Makmur', 'Laundry Bersih Wangi', 'Sate Pak Kumis'];

export const payments: DomainSeed = {
  shared: {
    /** Stores that came through the owner's referral link. */
    partnerstore: ({ now }) =>
      REFERRED.map((name, index) => {
        // The first store has four bills and the last has one, newest first. The newest commission
        // is unpaid, yet the total counts it: 4 * 29,900 = 119,600.
        const billing = Array.from({ length: 4 - index }, (_, month) => ({
          billing_package_option_name: 'Paket Pro 1 Bulan',
          billing_date: toDate(addDays(now, -30 * (month + 1))),
          comission_is_paid: month > 0,
          comission_amount: 29_900,
        }));
        const logo = `${OWN_ORIGIN}/pictures/logo/toko.svg?name=${encodeURIComponent(name)}`;
        // Creation at 40 days per bill lies before the oldest bill, at 30 days each: 160 against
        // 120 for the first store.
        return {
          store_id: 900 + index,
          user_id: 1,
          name,
          logo,
          logo_md: logo,
          created_time: toTime(addDays(now, -40 * (4 - index))),
          commission: sum(billing, (row) => row.comission_amount),
          billing,
        };
      }),
  },
  store: { settlement: settlements },
  settings: ({ store }) => ({
    payout:
      store.id === MAIN_STORE
        ? {
            bank_name: 'Bank Mandiri',
            bank_account_branch: 'Bandung Dago',
            bank_account_name: 'Dewi Lestari',
            bank_account_no: '1310098765432',
          }
        : {},
  }),
};
