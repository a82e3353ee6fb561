/*
 * Seeds prepaid credit, bill payments, game vouchers and wallet top-ups, together with the sales
 * and money movements around them. Every store gets the same catalogue, but sales, top-ups,
 * withdrawals and a bank account exist for MAIN_STORE alone; other stores get empty lists and a
 * balance of 0. Sales are drawn from the ppobservice rows, so that table has to be filled first.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { toTime } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { MAIN_STORE } from './stores';

const picture = (name: string) => `${OWN_ORIGIN}/pictures/logo/produk.svg?name=${encodeURIComponent(name)}`;

/**
 * Five providers with five amounts each. The cost is the face value plus 350, so "XL 25.000" costs
 * 25,350.
 */
const CREDIT = ['Telkomsel', 'Indosat', 'XL', 'Tri', 'Smartfren'].flatMap((name) =>
  [5, 10, 25, 50, 100].map((thousand): [string, string, number] => [
    'pulsa',
    `${name} ${thousand}.000`,
    thousand * 1000 + 350,
  ]),
);
/**
 * The cost of 0 is what marks a bill further on: it brings the commission of 2500, rules out a
 * markup, and keeps the service out of the generated sales.
 */
const BILLS = [
  'PLN Pascabayar',
  'BPJS Kesehatan',
  'PDAM Kota Bandung',
  'Telkom Indihome',
  'Angsuran Motor',
].map((name): [string, string, number] => ['ppob', name, 0]);
const GAMES = ['Mobile Legends 86 Diamonds', 'Free Fire 140 Diamonds', 'Voucher Steam 60.000'].map(
  (name, index): [string, string, number] => ['game', name, 19_500 + index * 18_000],
);
const WALLETS = ['GoPay', 'OVO', 'DANA'].flatMap((name) =>
  [20, 50, 100].map((thousand): [string, string, number] => [
    'emoney',
    `${name} ${thousand}.000`,
    thousand * 1000 + 900,
  ]),
);

/** Bills have no price of their own: the store earns a commission on them. */
const products = () =>
  [...CREDIT, ...BILLS, ...GAMES, ...WALLETS].map(([type, name, harga_modal], index) => {
    // Of three neighbouring places in the joined list, the third gets no markup, and neither do
    // bills. The index runs across all four lists, so adding a service shifts the markup and
    // status_pos of those after it.
    const marked = harga_modal > 0 && index % 3 !== 2;
    return {
      type,
      name,
      image: picture(name.split(' ')[0]!),
      harga_modal,
      komisi: harga_modal ? 0 : 2500,
      upselling: harga_modal ? '1' : '',
      upselling_status: marked ? 1 : 0,
      upselling_type: 'nominal',
      upselling_nominal: marked ? 1500 : 0,
      markup: marked ? 1500 : 0,
      status_pos: index % 5 === 4 ? 0 : 1,
    };
  });

function sales({ rows, random, now, store }: Seeding): Row[] {
  if (store.id !== MAIN_STORE) return [];
  const offered = rows('ppobservice').filter((row) => row.harga_modal);
  return Array.from({ length: 42 }, (_, index) => {
    const { name, harga_modal, markup } = random.pick(offered);
    // Index 0 is the newest sale. The random part stays below the step of 11 hours, so times never
    // overlap: index 1 is 12 to 20 hours ago, index 2 is 23 to 31. The number in trx_id falls
    // along with the time.
    const time = new Date(now.getTime() - (index * 11 + random.between(1, 9)) * 3_600_000);
    return {
      trx_id: `PB${9_000_412 - index}`,
      trx_date: toTime(time),
      trx_detail: { customer_number: `08${random.between(1_100_000_000, 8_999_999_999)}` },
      product_name: name,
      harga_modal,
      harga_jual: harga_modal + markup,
      adm_rb: 0,
      profit: markup,
      status: index === 0 ? 2 : random.chance(0.05) ? 0 : 1,
    };
  });
}

export const ppob: DomainSeed = {
  store: {
    ppobservice: products,
    ppobsale: sales,
    ppobtopup: ({ store, now }) =>
      (store.id === MAIN_STORE ? [500_000, 1_000_000, 200_000] : []).map((nominal, index) => {
        // The three top-ups lie 2, 11 and 20 days back, and the newest has the highest number.
        const time = toTime(new Date(now.getTime() - (index * 9 + 2) * 86_400_000));
        return {
          trx_id: `TU${70_231 - index}`,
          topup_date: time,
          desc: 'Top up saldo PPOB',
          status: 1,
          nominal,
          detail: { tf_date: time, bank_name: 'Bank Mandiri', sender: 'Dewi Lestari' },
        };
      }),
    ppobwithdrawal: ({ store, now }) =>
      (store.id === MAIN_STORE ? [150_000] : []).map((nominal) => ({
        trx_id: 'WD4410',
        withdraw_date: toTime(new Date(now.getTime() - 12 * 86_400_000)),
        nominal,
        status: 1,
      })),
  },
  settings: ({ store }) => ({
    ppob:
      store.id === MAIN_STORE
        ? {
            balance: 1_248_500,
            account: {
              bank_id: 2,
              bank_name: 'Bank Mandiri',
              branch: 'Bandung Dago',
              bank_owner_name: 'Dewi Lestari',
              bank_account_number: '1310098765432',
            },
          }
        : { balance: 0, account: null },
  }),
};
