/*
 * Seeds a store's ties to outside services: the list of partners, how far the store's activation
 * with each has come, and a full food delivery setup with menu, hours, add-ons, campaigns and a
 * log. Which store is being seeded decides the scenario, from fully active to just approved or
 * rejected. The tables refer to each other by computed ids, not by lookups: menu sections name
 * opening times, menu items name add-ons and campaigns name menu items. A change to one numbering
 * scheme therefore has to be made in the others as well.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toTime } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { cents, inCurrency } from './amounts';
import { placeIn } from './regions';
import { MAIN_STORE } from './stores';

/**
 * The name is encoded because it goes into a query string, where a space or an ampersand would
 * break it.
 */
const logo = (name: string) => `${OWN_ORIGIN}/pictures/logo/mitra.svg?name=${encodeURIComponent(name)}`;

/** Third-party services by group. A store's status with each is in its `activation` table. */
export const PARTNERS: Record<number, [string, string, [number, string, string][]]> = {
  1: [
    'Pembayaran Digital',
    'Digital payment',
    [
      [1, 'OVO', '#4c2a86'],
      [2, 'GoPay', '#00aed6'],
      [3, 'DANA', '#118eea'],
      [4, 'ShopeePay', '#ee4d2d'],
      [5, 'LinkAja', '#e1251b'],
      [19, 'QRIS', '#d1202a'],
    ],
  ],
  3: ['Pesan Antar', 'Food delivery', [[9, 'GrabFood', '#00b14f']]],
  5: [
    'Lokapasar',
    'Marketplaces',
    [
      [11, 'Tokopedia', '#42b549'],
      [12, 'Shopee', '#ee4d2d'],
      [13, 'Lazada', '#0f146d'],
      [14, 'Bukalapak', '#e31e52'],
      [15, 'Blibli', '#0095da'],
    ],
  ],
  6: ['Pembayaran Tagihan', 'Bill payment', [[17, 'PPOB', '#0a84c6']]],
};

/**
 * Must equal the GrabFood id in `PARTNERS`.
 */
const GRAB_FOOD = 9;
/**
 * Partner ids that are approved for the main store. OVO and DANA are left out because `activation`
 * gives them rows of their own; ShopeePay and LinkAja get no row at all.
 */
const ACTIVE = [2, 19, GRAB_FOOD, 11, 12, 13, 14, 15, 17];

/** Add-on ids by menu category. */
const ADD_ONS: Record<string, number[]> = {
  'Kopi Panas': [11, 12],
  'Kopi Dingin': [1, 2, 3, 11, 12],
  'Makanan Utama': [21],
};

/** The partner's menu: some of the store's product groups, arranged in sections. */
function sections({ rows, store }: Seeding): Row[] {
  // This store's application was approved only a day ago in `activation`, so it has no menu yet.
  if (store.id === MAIN_STORE + 1) return [];
  // Runs on across all sections and categories, so an item id is unique in the whole menu.
  // Campaigns refer to these numbers.
  let item = 0;
  // The `times` follow the `time_id` formula of `openHours`: on day 1 the first section covers 11
  // and the second 12. Since there are two sections, the third period on days 6 and 7, such as 63,
  // belongs to neither.
  return [
    ['Sarapan', ['Roti', 'Kopi Panas']],
    ['Sepanjang Hari', ['Kopi Dingin', 'Makanan Utama', 'Camilan', 'Buah']],
  ].map(([name, groups], index) => ({
    id: index + 1,
    name,
    times: [1, 2, 3, 4, 5, 6, 7].map((day) => day * 10 + index + 1),
    categories: (groups as string[]).flatMap((title, place) => {
      // Groups are matched by name, so renaming one in the product families removes its category
      // from the menu.
      const group = rows('productgroup').find((row) => row.name === title);
      const products = rows('product')
        .filter((row) => row.product_group_id === group?.id)
        .slice(0, 6);
      // An empty array makes `flatMap` drop a category the store does not have. Its place still
      // counts, so the ids of later categories do not shift.
      if (!group) return [];
      // Ids go by section and place: 1 and 2 in the first section, 11 to 14 in the second. The
      // alias price and `percentage` state the same 20% surcharge, so 25,000 becomes 30,000, and
      // the two must change together.
      return {
        id: index * 10 + place + 1,
        name: title,
        is_alias: 0,
        origin_category_id: group.id,
        is_available: 1,
        menus: products.map((product) => ({
          id: ++item,
          product_id: product.id,
          product_type: 'Product',
          alias_name: product.name,
          alias_price: cents(product.sell_price_pos * 1.2),
          description: '',
          formula_type: 1,
          formula_type_label: 'Harga normal + tambahan',
          is_percentage: 1,
          percentage: 20,
          amount: 0,
          is_available: 1,
          addons: ADD_ONS[title] ?? [],
        })),
      };
    }),
  }));
}

/** Open later on Fridays and Saturdays; no menu section covers those extra hours yet. */
const openHours = (): Row[] =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => ({
    day,
    period_type: 1,
    times: [['07:00', '11:00'], ['11:00', '21:00'], ...(day > 5 ? [['21:00', '23:00']] : [])].map(
      ([start_time, end_time], index) => ({ time_id: day * 10 + index + 1, start_time, end_time }),
    ),
  }));

/** The documents of a store's application to the partner. */
const papers = (store: Row): Row => {
  // The form speaks of provinces and districts where `placeIn` has states and subdistricts, hence
  // the renamed fields below.
  const place = placeIn(store.city_name, 1);
  return {
    owner: {
      email: `halo@${store.url_id}.test`,
      owner_phone_number: '+628112345678',
      owner_name: 'Dewi Lestari',
      store_name: store.name,
    },
    store_address: {
      address: 'Jl. Wijaya I No. 12',
      rt: '004',
      rw: '002',
      postal_code: place.postal_code,
      country_id: place.country_id,
      province_id: place.state_id,
      province_name: place.state_name,
      city_id: place.city_id,
      city_name: place.city_name,
      district_id: place.subdistrict_id,
      district_name: place.subdistrict_name,
      village: 'Terban',
    },
    // The app's word for a missing photo.
    thumbnail_ktp: 'default',
    thumbnail_selfie_with_ktp: 'default',
  };
};

export const foodDelivery: DomainSeed = {
  store: {
    // Chooses the rows by store, and the order of the checks matters: the two special stores are
    // handled before the currency is looked at, so they keep their scenario whatever their
    // currency.
    activation: ({ store, now }) => {
      const day = (back: number) => toTime(addDays(now, -back));
      // Describes an approved activation by default. `state` is spread last so that a caller can
      // override any of these fields.
      const row = (thirdparty_service_item_id: number, state: Row) => ({
        thirdparty_service_item_id,
        store_id: store.id,
        status: 2,
        activation_status: 'A',
        requested_date: day(130),
        approved_date: day(120),
        rejected_date: null,
        is_notif: 0,
        document: {},
        periods: [],
        ...state,
      });
      // Two more stores cover the states before a menu exists: an approved application and a rejected one.
      if (store.id === MAIN_STORE + 1) return [row(GRAB_FOOD, { approved_date: day(1), is_notif: 1 })];
      // A rejected application keeps its papers and opening hours, while the approval date is
      // cleared.
      if (store.id === MAIN_STORE + 2) {
        return [
          row(GRAB_FOOD, {
            status: 3,
            activation_status: 'R',
            approved_date: null,
            rejected_date: day(2),
            is_notif: 1,
            document: papers(store),
            periods: openHours(),
          }),
        ];
      }
      // A store in another currency has food delivery only, fully approved.
      if (store.currency_id !== 'IDR') return [row(GRAB_FOOD, {})];
      if (store.id !== MAIN_STORE) return [];
      // The main store shows the approved partners plus one request still pending and one turned
      // down.
      return [
        ...ACTIVE.map((item) => row(item, {})),
        row(1, { status: 1, activation_status: 'P', requested_date: day(3), approved_date: null }),
        row(3, {
          status: 3,
          activation_status: 3,
          requested_date: day(20),
          approved_date: null,
          rejected_date: day(6),
          is_notif: 1,
        }),
      ];
    },
    // Skips the two group titles and lists the items alone. `Object.entries` yields keys as
    // strings, so the group is turned back into a number.
    thirdparty: () =>
      Object.entries(PARTNERS).flatMap(([group, [, , items]]) =>
        items.map(([id, alias_name, photo_circle_color]) => ({
          id,
          group: Number(group),
          alias_name,
          photo: logo(alias_name),
          photo_circle_color,
        })),
      ),
    grabsection: sections,
    grabperiod: openHours,
    // Item ids are ten per group plus the place: toppings get 1 to 3, sugar levels 11 and 12, the
    // sambal 21. `ADD_ONS` relies on these, so new groups belong at the end. Only the sugar level
    // is compulsory, with exactly one choice; the other groups allow none to two.
    grabaddon: ({ store }) =>
      [
        [
          'Topping',
          [
            ['Boba', 7000],
            ['Keju', 6000],
            ['Regal', 5000],
          ],
        ],
        [
          'Tingkat Gula',
          [
            ['Normal', 0],
            ['Sedikit', 0],
          ],
        ],
        ['Sambal', [['Sambal Bawang', 3000]]],
      ].map(([name, items], index) => ({
        name,
        is_must_selected: index === 1 ? 1 : 0,
        selected_item_min: index === 1 ? 1 : 0,
        selected_item_max: index === 1 ? 1 : 2,
        view_sort: index + 1,
        is_available: 1,
        addon_items: (items as [string, number][]).map(([title, price], place) => ({
          id: index * 10 + place + 1,
          name: title,
          price: inCurrency(store, price),
          alias_price: inCurrency(store, price),
          origin_qty: '100',
          is_available: 1,
          view_sort: place + 1,
        })),
      })),
    // The status sets the dates: 1 starts in three days, 2 began 20 days ago and runs 20 more, 0
    // ended five days ago. A value of `disc_type` 2 is a percentage and stays as written, while
    // the others are converted and get two decimals. Campaigns that list menu items have scope 2,
    // those without have scope 1.
    grabcampaign: ({ now, store }) =>
      [
        ['Diskon Sarapan', 2, '20', 2, [1, 2, 3, 4, 5]],
        ['Gratis Croissant', 4, '0', 2, [1]],
        ['Potongan Rp 10.000', 1, '10000', 1, []],
        ['Gratis Ongkir', 3, '8000', 0, []],
        ['Roti Sore', 1, '3000', 0, [6, 2]],
      ].map(([name, disc_type, disc_value, camp_status_id, item_ids]) => ({
        name,
        disc_type,
        disc_value: disc_type === 2 ? disc_value : inCurrency(store, Number(disc_value)).toFixed(2),
        camp_status_id: String(camp_status_id),
        disc_scope_type: (item_ids as number[]).length ? 2 : 1,
        item_ids,
        disc_cap: inCurrency(store, 15_000).toFixed(2),
        min_order_amount: inCurrency(store, 40_000).toFixed(2),
        eater_type: 'all',
        start_time: toTime(addDays(now, camp_status_id === 1 ? 3 : -20)),
        end_time: toTime(addDays(now, camp_status_id === 0 ? -5 : 20)),
        total_count: 0,
        total_count_per_user: 1,
        time_ids: [],
      })),
    // Only the main store has log entries, newest first.
    grablog: ({ now, store }) =>
      (store.id === MAIN_STORE ? [3, 17] : []).map((back) => ({
        user_name: 'Dewi Lestari',
        action_time: toTime(addDays(now, -back)),
      })),
  },
  // Delivery starts out not paused, so the pause fields are empty.
  settings: ({ store }) => ({
    grab: { id: store.id * 10, isPause: 0, duration_pause: '', pause_start_date: null },
  }),
};
