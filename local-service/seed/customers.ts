/*
 * Seeds the people a store deals with, customers and suppliers, together with reviews, prepaid
 * deposits and loyalty points. Customers come with a final deposit and points balance, and the
 * histories are worked out backwards from these so that they agree with them. Customer types must
 * therefore exist before customers, and customers, products and orders before the tables that
 * refer to them. Most money amounts pass through `inCurrency` to suit the store.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import { OWN_ORIGIN } from '../engine/uploads';
import { inCurrency } from './amounts';
import { emailOf, personName, phoneNumber, streetAddress } from './people';
import { placeIn } from './regions';
import { MAIN_STORE } from './stores';

const SUPPLIERS = [
  'PT Sumber Kopi Nusantara',
  'CV Gula Manis',
  'UD Susu Segar',
  'PT Kemasan Prima',
  'Koperasi Tani Gayo',
  'CV Roti Harapan',
  'PT Mesin Seduh',
  'UD Berkah Abadi',
  'CV Cahaya Timur',
  'PT Distribusi Andalan',
];
/**
 * Rating and text are kept as a pair so that a low score never comes with praise.
 */
const COMMENTS: [number, string][] = [
  [5, 'Enak sekali, pasti beli lagi!'],
  [4, 'Rasanya pas, pengiriman cepat.'],
  [5, 'Kemasan rapi dan masih hangat.'],
  [3, 'Lumayan, tapi agak kemanisan.'],
  [2, 'Pesanan datang terlambat.'],
  [4, 'Porsinya besar, keluarga suka.'],
];

export const customers: DomainSeed = {
  store: {
    // The order carries meaning: about 70% of customers get the first type, and the catalogue's
    // price tiers apply to the second.
    customertype: () => ['Umum', 'Pelanggan Setia', 'Reseller', 'Karyawan'].map((name) => ({ name })),
    // The main store gets 164 customers and any other store 24.
    customer: ({ store, random, now, rows }) =>
      Array.from({ length: store.id === MAIN_STORE ? 164 : 24 }, (_, index) => {
        // Drawn once up front, because the email, company and picture are all built from the same
        // name.
        const name = personName(random);
        // Takes the place names out so that the rest, spread into the row below, adds the location
        // without them. A store without a city falls back to Jakarta Pusat.
        const {
          subdistrict_name: _d,
          city_name: _c,
          state_name: _s,
          country_name: _n,
          ...place
        } = placeIn(store.city_name ?? 'Jakarta Pusat', index);
        // The company uses the second word of the name, so `personName` has to return at least two
        // words. Birth dates lie 7,000 to 20,000 days back, which makes customers roughly 19 to 54
        // years old. About one in five holds a deposit, in steps of 25,000 before conversion.
        return {
          code: `C${String(index + 1).padStart(4, '0')}`,
          name,
          phone: phoneNumber(random),
          email: random.chance(0.7) ? emailOf(name, `surat${index}.test`) : '',
          company: random.chance(0.12) ? `CV ${name.split(' ')[1]}` : '',
          customer_type_id: rows('customertype')[random.chance(0.7) ? 0 : random.between(1, 3)]!.id,
          gender: random.chance(0.5) ? 'F' : 'M',
          dob: toDate(addDays(now, -random.between(7000, 20000))),
          expiry_date: null,
          is_no_expiry: 1,
          credit_limit: random.chance(0.1) ? 2_000_000 : 0,
          is_frozen: 0,
          accept_newsletter: random.chance(0.5) ? 1 : 0,
          notes: '',
          address: streetAddress(random),
          ...place,
          address_lat: -6.2 - random.next() / 10,
          address_lon: 106.8 + random.next() / 10,
          balance_points: random.between(0, 900),
          deposit_balance: random.chance(0.2) ? inCurrency(store, random.between(1, 20) * 25_000) : 0,
          photo_md: `${OWN_ORIGIN}/pictures/person/${encodeURIComponent(name)}.svg`,
          created_time: toTime(addDays(now, -random.between(0, 500))),
        };
      }),
    supplier: ({ random, store }) =>
      SUPPLIERS.map((name) => {
        // Picks out just the ids and the postal code; the place is one of the first six for the
        // store's city.
        const { country_id, state_id, city_id, postal_code } = placeIn(
          store.city_name ?? 'Jakarta Pusat',
          random.between(0, 5),
        );
        return {
          name,
          contact_person: personName(random),
          email: emailOf(name),
          phone: phoneNumber(random),
          notes: '',
          address: streetAddress(random),
          country_id,
          state_id,
          city_id,
          postal_code,
          photo_md: `${OWN_ORIGIN}/pictures/logo/pemasok.svg?name=${encodeURIComponent(name)}`,
          franchisor_reference_id: null,
        };
      }),
    // Spaces 34 reviews two days apart, oldest first: index 0 is 66 days back and index 33 is now.
    // Every third one, starting with the first, has a reply.
    customerreview: ({ rows, random, now }) =>
      Array.from({ length: 34 }, (_, index) => {
        const [rating, comment] = random.pick(COMMENTS);
        return {
          customer_id: random.pick(rows('customer')).id,
          item_id: random.pick(rows('product')).id,
          rating,
          comment,
          reply: index % 3 ? '' : 'Terima kasih atas ulasannya!',
          created_time: toTime(addDays(now, (index - 33) * 2)),
        };
      }),
    // Each line holds the credit received, the price paid, the no-expiry flag and the days until
    // expiry. The first plan gives 100,000 for 95,000 and does not expire; the larger two last 180
    // and 365 days. The Indonesian locale puts dots in the name, as in "Deposit 100.000".
    masterdeposit: () =>
      [
        [100_000, 95_000, 1, 0],
        [250_000, 235_000, 1, 0],
        [500_000, 460_000, 0, 180],
        [1_000_000, 900_000, 0, 365],
      ].map(([earned_amount, payable_amount, no_expiry, up_to_days]) => ({
        name: `Deposit ${earned_amount!.toLocaleString('id')}`,
        earned_amount,
        payable_amount,
        no_expiry,
        up_to_days,
        show_in_pos: 1,
        is_active: 1,
      })),
    // Explains each deposit balance by two rows, a top-up and a later-numbered use of part of it.
    // Customers with a zero balance are filtered out first, so they get no history and leave no
    // gap in the numbers.
    customerdeposittransaction: ({ rows, random, now, store }) =>
      rows('customer')
        .filter((customer) => customer.deposit_balance)
        .flatMap((customer, index) => {
          const time = addDays(now, -random.between(5, 80));
          const base = {
            customer_id: customer.id,
            transaction_time: toTime(time),
            transaction_date: toDate(time),
          };
          const used = inCurrency(store, 25_000);
          // Adds the spent part back on, so that top-up minus use equals the balance: for 100,000
          // left and 25,000 used, the top-up is 125,000.
          const earned = customer.deposit_balance + used;
          return [
            {
              ...base,
              transaction_no: `DP-${1000 + index}`,
              transaction_type: 'D',
              earned_amount: earned,
              deposit_amount: earned,
              use_deposit_amount: used,
              payable_amount: earned * 0.95,
              expiry_date: toDate(addDays(now, index % 4 ? 120 : 10)),
              expired_status: index % 4 ? '0' : '2',
            },
            {
              ...base,
              transaction_no: `SO-D${1000 + index}`,
              transaction_type: 'C',
              earned_amount: used,
              deposit_amount: 0,
              use_deposit_amount: 0,
              payable_amount: 0,
              expiry_date: null,
              expired_status: '0',
            },
          ];
        }),
    // Works back through each customer's orders with status Z, so `rows('order')` has to be oldest
    // first. Orders without a known customer are skipped. The filter makes a new array, so
    // reversing it leaves the order table alone.
    customerloyaltypoints: ({ rows, random }) => {
      // Holds, per customer, the balance after the order about to be handled; it starts at the
      // current one.
      const balances = new Map(rows('customer').map(({ id, balance_points }) => [id, balance_points]));
      // Built newest first, so that each history ends at the customer's current balance.
      return rows('order')
        .filter(({ customer_id, status }) => status === 'Z' && balances.has(customer_id))
        .reverse()
        .map(({ customer_id, order_no, order_date, total_amount }) => {
          const balance_points = balances.get(customer_id)!;
          // One point per 10,000 spent, capped at the balance so that the earlier balance cannot
          // fall below zero.
          const earned_points = Math.min(balance_points, Math.floor(total_amount / 10_000));
          const redeemed_points = random.chance(0.2) ? 10 : 0;
          // Undoes this order to get the balance before it. With 50 points after an order that
          // earned 12 and redeemed 10, the next older row shows 48.
          balances.set(customer_id, balance_points - earned_points + redeemed_points);
          const earned_date = order_date.slice(0, 10);
          return { customer_id, order_no, earned_date, earned_points, redeemed_points, balance_points };
        });
    },
    // Offers one reward of each kind: 10% off with a cap, a fixed amount off, and a product.
    // Fields that do not apply to a kind are 0 or null.
    loyaltypointredeem: ({ rows, store }) => [
      {
        type: 'D',
        redeemed_points: 100,
        discount_rate: 10,
        discount_amount: 0,
        max_discount_amount: inCurrency(store, 50_000),
        merge_product_id: null,
        qty: 0,
      },
      {
        type: 'D',
        redeemed_points: 250,
        discount_rate: 0,
        discount_amount: inCurrency(store, 30_000),
        max_discount_amount: 0,
        merge_product_id: null,
        qty: 0,
      },
      {
        type: 'P',
        redeemed_points: 180,
        discount_rate: 0,
        discount_amount: 0,
        max_discount_amount: 0,
        merge_product_id: rows('product')[0]?.id,
        qty: 1,
      },
    ],
  },
  // Single values per store rather than rows; the link name and the loyalty flag are taken from
  // the store itself.
  settings: ({ store }) => ({
    is_deposit_active: 1,
    on_hold_deposit_rate: inCurrency(store, 50_000),
    keyword: store.url_id,
    with_lpoint: store.with_lpoint,
    use_new_version_lpoint: 1,
    lpoint_redeem_point: 100,
    lpoint_redeem_amount: inCurrency(store, 10_000),
    lpoint_redeem_discount_pct: '0',
    valid_all_customer_types: 1,
    valid_customer_types: [],
    lpoint_earn_by_order_amount: 1,
    lpoint_earn_points: 1,
    lpoint_earn_spend_amount: inCurrency(store, 10_000),
    lpoint_earn_multipliable: 1,
  }),
};
