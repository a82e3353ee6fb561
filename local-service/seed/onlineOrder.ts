/*
 * Seeds online ordering: shared time zones and colour themes, each store's weekly hours and
 * closing dates, and the settings for delivery, reservation, payment and couriers. Weekly tables
 * share one helper and differ only in their time slots. Amounts that depend on the store's
 * currency go through inCurrency, and the order link is built from the store's url_id.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { inCurrency } from './amounts';

const ZONES: [string, string, string][] = [
  ['Asia/Jakarta', 'WIB', '+7'],
  ['Asia/Makassar', 'WITA', '+8'],
  ['Asia/Jayapura', 'WIT', '+9'],
  ['Asia/Singapore', 'SGT', '+8'],
];
/**
 * Two colours in one comma-separated string, which is passed on unsplit.
 */
const THEMES: [string, string][] = [
  ['Langit', '#0a84c6,#e6f4fb'],
  ['Daun', '#2a9d8f,#e6f5f3'],
  ['Senja', '#e76f51,#fdeee9'],
  ['Malam', '#3d5a80,#e9eef5'],
];
/**
 * The second string lists services and is split on a comma plus a space in the settings below, so
 * the separator must be exactly that.
 */
const COURIERS: [string, string][] = [
  ['Instan', 'GoSend, GrabExpress'],
  ['Hari Ini', 'GoSend, JNE'],
  ['Esok Hari', 'JNE, SiCepat'],
  ['Reguler', 'JNE'],
];

/**
 * Makes seven rows with day ids 1 to 7, of which the last is disabled but still has times. All
 * seven are given the same times array, so build a separate one for a day that should differ.
 */
const week = (times: Row[]) =>
  Array.from({ length: 7 }, (_, index) => ({ day_id: index + 1, enabled: index < 6 ? 1 : 0, times }));

/**
 * The three weekly tables are among the STARTER_TABLES in the seed index, but the closing date is
 * not, since it stands for something a merchant has entered.
 */
export const onlineOrder: DomainSeed = {
  shared: {
    timezone: () => ZONES.map(([timezone, name, gmt_offset]) => ({ timezone, name, gmt_offset })),
    'online/color': () => THEMES.map(([name, color]) => ({ name, color })),
  },
  store: {
    'online/workinghours': () => week([{ start_time: '07:00:00', end_time: '21:00:00' }]),
    'online/reservationtimes': () =>
      week([
        { start_time: '10:00:00', end_time: '14:00:00' },
        { start_time: '17:00:00', end_time: '20:00:00' },
      ]),
    'online/delieverytimes': () => week([{ time: '09:00:00' }, { time: '13:00:00' }, { time: '17:00:00' }]),
    'online/closingdate': ({ now }) => [
      { start_date: toDate(addDays(now, 12)), end_date: toDate(addDays(now, 13)), notes: 'Libur tahun baru' },
    ],
  },
  // The first two couriers are active with accepted terms, and the third alone has terms text.
  // Service ids are index * 10 + place + 1, so the first courier's are 1 and 2 and the second's 11
  // and 12; more than ten services per courier would collide with the next one. Only the first
  // service of each is active. setUpNewStore blanks the contact, pick-up and dine-in code fields
  // of the "online" group and keeps the rest, so a new merchant-specific field here needs a blank
  // there.
  settings: ({ store }) => ({
    onlineServices: { use_delivery: 1, use_dinein: 1, use_reservation: 0, use_takeaway: 1 },
    onlineDelivery: {
      enabled: 1,
      radius_free_delivery: 3,
      cost_outside_radius: inCurrency(store, 10_000),
      minimum_order: inCurrency(store, 50_000),
      duration_order_process: 20,
      maximum_items_order: 30,
      unlimited_items_order: 0,
      max_radius_delivery: 10,
      turn_off_private_courier: 0,
    },
    onlineReservation: {
      minimum_order_amount: inCurrency(store, 100_000),
      max_visitors: 12,
      type_time_reservation: 1,
      maximum_time_for_reservation: 7,
      maximum_time_for_reservation_type: 2,
      expected_duration_reservation: 90,
      reservation_payment_terms: 1,
      reservation_payment_terms_amount: 0,
      reservation_payment_terms_amount_type: '0',
    },
    onlineTerms: { accepted: 1 },
    online: {
      whatsapp: '+628112345678',
      link_order: `https://order.zemtak.test/${store.url_id}`,
      ext_domain: '',
      timezone_id: 1,
      cancel_automatically: '01:30:00',
      use_cancel_automatically: 1,
      online_color_id: 1,
      use_pay_on_the_spot: 1,
      use_payment_va: 1,
      disable_ewallet: 0,
      disable_qris: 0,
      active_minimum_payment_amount_va: 0,
      minimum_payment_amount_va: '10000',
      pos_dynamic_price_can_order: 0,
      no_auth_dinein: 1,
      use_radius_checking_dinein: 0,
      use_unique_code_checking_dinein: 1,
      unique_code_checking_dinein: 'SENJA7',
      active_book_menu: 1,
      show_price_book_menu: 1,
      courier: COURIERS.map(([name, details], index) => ({
        id: index + 1,
        courier_online_name: name,
        photo: `${OWN_ORIGIN}/pictures/logo/antar.svg?name=${encodeURIComponent(name)}`,
        is_active: index < 2 ? 1 : 0,
        is_accept_tnc: index < 2 ? 1 : 0,
        tnc: index === 2 ? '<p>Paket diserahkan sebelum pukul 15.00.</p>' : '',
        detail: details.split(', ').map((service, place) => ({
          id: index * 10 + place + 1,
          courier_online_detail_name: service,
          is_active: place ? 0 : 1,
        })),
      })),
      pick_up_address: 'Jl. Wijaya I No. 12',
      pick_up_lat: '-6.2443',
      pick_up_lon: '106.8036',
      enable_tnc_store: 0,
      tnc_store_content: '',
      tnc_store_default: { content: '<p>Pesanan yang sudah diproses tidak dapat dibatalkan.</p>' },
    },
  }),
};
