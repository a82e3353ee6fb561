/*
 * Supplies the point-of-sale seed: lists shared by the stores, tables for one store, and a nested
 * settings object. Each table is a function that gets the seeding context and returns rows. Some
 * of them read other tables through rows(), so orders, customers, staff, products and satisfaction
 * measures have to be there before the tables that use them. The settings take most of their
 * switches from space-separated lists of names.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import { groupBy, sum } from '../engine/lists';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';

/**
 * The payment_type_id values in pospaymentmodes match positions in this list, counted from 1: 4 is
 * QRIS and 6 is E-Wallet. Add new types at the end, or those numbers point at other names.
 */
const TYPES = [
  'Tunai',
  'Kartu Debit',
  'Kartu Kredit',
  'QRIS',
  'Transfer Bank',
  'E-Wallet',
  'Voucher',
  'Piutang',
];
const SERVICES = ['GoFood', 'GrabFood', 'ShopeeFood', 'Traveloka Eats', 'Maxim'];
/**
 * Code, name and the rupiah that one unit is worth, which is why IDR has 1.
 */
const CURRENCIES: [string, string, number][] = [
  ['IDR', 'Rupiah Indonesia', 1],
  ['USD', 'Dolar Amerika', 16200],
  ['SGD', 'Dolar Singapura', 12100],
  ['MYR', 'Ringgit Malaysia', 3650],
  ['EUR', 'Euro', 17500],
  ['AUD', 'Dolar Australia', 10600],
  ['JPY', 'Yen Jepang', 108],
  ['CNY', 'Yuan Tiongkok', 2240],
  ['SAR', 'Riyal Saudi', 4320],
];

/**
 * Gives every name in the list the same value. It splits on single spaces, so a doubled space
 * would add an empty key.
 */
const flags = (names: string, value = 0): Row =>
  Object.fromEntries(names.split(' ').map((name) => [name, value]));

/**
 * Each of these names starts as 0 in posExt. A name that should start as 1 needs its own entry
 * after the spread in the settings below.
 */
export const EXTENDED =
  'pos_receipt_hide_combo_items pos_receipt_merge_qty pos_receipt_print_number_items pos_receipt_print_item_notes pos_receipt_custom_win pos_receipt_disabled_reprint pos_print_kitchen_normal_font pos_receipt_compact pos_disallowed_pending_order pos_hide_online_transactions pos_disabled_continue_edit_item pos_disallowed_add_inex_type pos_validate_dynamic_buy_price credit_payment_check_balance pos_disallowed_custom_item pos_staff_only_view_today_trans pos_hide_customer_list pos_select_table_required pos_hide_stock pos_resto_pessimistic_order pos_show_collect pos_order_no_reset_daily pos_hide_split_bill disable_backdate pos_log_voided_item no_validate_customer_phone_number enable_receipt_customer_satisfaction';

export const posSettings: DomainSeed = {
  shared: {
    // The code serves as both id and currency_id, so these rows are keyed by text such as "USD"
    // and not by a number.
    currency: () =>
      CURRENCIES.map(([id, name, exchange_rate]) => ({ id, currency_id: id, name, exchange_rate })),
    pospaymenttype: () => TYPES.map((name) => ({ name })),
    salesreceipttheme: () =>
      ['Klasik', 'Modern', 'Ringkas'].map((name, index) => ({
        name,
        img_mobile_path: `${OWN_ORIGIN}/pictures/receipt/${index + 1}.svg`,
      })),
  },
  store: {
    // These rates run the other way from CURRENCIES: foreign units for one rupiah. 1 / 16200 is
    // about 0.0000617 and 1 / 12100 about 0.0000826, so a new rate has to be changed in both
    // places.
    storecurrency: () => [
      { currency_id: 'USD', exchange_rate: 0.0000617 },
      { currency_id: 'SGD', exchange_rate: 0.0000826 },
    ],
    // The conditions go by position, not by payment_type_id. Index 2 is Kredit, the one mode with
    // a 2 percent card charge, and index 0 is Tunai, the one that can't be edited. Reordering the
    // list moves both effects to other modes.
    pospaymentmodes: () =>
      [
        [1, 'Tunai'],
        [2, 'Debit'],
        [3, 'Kredit'],
        [4, 'QRIS Toko'],
        [6, 'Dompet Digital'],
      ].map(([payment_type_id, name], index) => ({
        payment_type_id,
        name,
        extra_charge_name: index === 2 ? 'Biaya kartu' : '',
        extra_charge_percent: index === 2 ? 2 : 0,
        editable: index ? 1 : 0,
      })),
    queuedevice: () => [
      { serial: 'QUE-1001', prefix: 'A' },
      { serial: 'QUE-1002', prefix: 'B' },
    ],
    posdevices: () =>
      [
        ['POS-77120', 'Kasir depan'],
        ['POS-77121', 'Kasir teras'],
        ['POS-77122', 'Cadangan'],
      ].map(([serial, remark]) => ({ serial, remark })),
    // Serial and remark repeat the first row of posdevices, so the two have to change together.
    posdevicesactive: ({ now }) => [
      { serial: 'POS-77120', remark: 'Kasir depan', user_name: 'Rina Kurniawati', last_login: toTime(now) },
    ],
    // The last measure is switched off, and customersatisfaction leaves it out of its scores.
    satisfactionmeasures: () =>
      ['Rasa', 'Kecepatan', 'Kebersihan', 'Keramahan'].map((name, index) => ({
        name,
        is_enable: index < 3 ? 1 : 0,
      })),
    // Takes the last 120 orders with status "Z" and keeps indexes 0, 6, 12 and so on, which makes
    // 20 rows at most. An order whose customer isn't found gets an empty name and phone. Scores
    // are drawn anew for each enabled measure and stored as text.
    customersatisfaction: ({ rows, random }) =>
      rows('order')
        .filter((order) => order.status === 'Z')
        .slice(-120)
        .filter((_, index) => index % 6 === 0)
        .map((order) => {
          const customer = rows('customer').find((row) => row.id === order.customer_id);
          return {
            order_no: order.order_no,
            customer_name: customer?.name ?? '',
            customer_phone: customer?.phone ?? '',
            created_time: order.order_date,
            notes: random.chance(0.3) ? 'Kopinya enak' : '',
            customersatisfactiondetail: rows('satisfactionmeasures')
              .filter((row) => row.is_enable)
              .map(({ name }) => ({ name, fsatisfaction_value: String(random.between(3, 5)) })),
          };
        }),
    // Ids are positions in SERVICES, counted from 1. The first two are the active ones, and
    // ojekonlinemarkingitem uses just those two ids.
    ojekonlinemarking: () =>
      SERVICES.map((ojek_online_food_name, index) => ({
        ojek_online_food_id: index + 1,
        ojek_online_food_name,
        is_active_marking_item: index < 2 ? 1 : 0,
        preset_marking_type: 1,
        preset_marking_amount_type: 2,
        preset_marking_percentage: '20',
        preset_marking_price: 0,
      })),
    // Takes up to 60 products that don't track inventory and deals them out in turn: index 0 goes
    // to service 1, index 1 to service 2, index 2 to service 1 again. A product therefore has a
    // marking for one service, not for both. The price is text here but a number in the presets
    // above.
    ojekonlinemarkingitem: ({ rows }) =>
      rows('product')
        .filter((row) => !row.track_inventory)
        .slice(0, 60)
        .map((product, index) => ({
          item_id: product.id,
          product_id: product.id,
          ojek_online_food_id: (index % 2) + 1,
          marking_type: 1,
          marking_amount_type: 2,
          marking_price: '0',
          marking_percentage: '20',
        })),
    courselinegroup: () => ['Pembuka', 'Utama', 'Penutup', 'Minuman'].map((name) => ({ name })),
    // Tables fill a row of four before the next one starts, so index 5 lands in row 1, column 1.
    // The first layout has ids 1 to 8 and names 1 to 8; the second has ids 101 to 105 and names T1
    // to T5. A layout holds 16 tables before they run past its 4 by 4 grid, and ids would collide
    // above 100.
    posrestolayout: () =>
      [
        ['Lantai 1', 8],
        ['Teras', 5],
      ].map(([name, tables], layout) => ({
        name,
        rows: 4,
        cols: 4,
        items: Array.from({ length: Number(tables) }, (_, index) => ({
          id: layout * 100 + index + 1,
          name: `${layout ? 'T' : ''}${index + 1}`,
          row: Math.floor(index / 4),
          col: index % 4,
        })),
      })),
    // Two shifts a day over ten days, newest first: indexes 0 and 1 are today's shifts 1 and 2,
    // and 18 and 19 are those of nine days ago. Today's two have no closing amount yet, while
    // index 3 closes at 500,000 + 3 * 37,000 = 611,000. There must be at least three staff rows,
    // or reading the id throws.
    begincash: ({ rows, now }) =>
      Array.from({ length: 20 }, (_, index) => ({
        user_id: rows('staff')[2]!.id,
        shift_id: (index % 2) + 1,
        cash_date: toDate(addDays(now, -Math.floor(index / 2))),
        begin_amount: 500_000,
        closing_amount: index < 2 ? null : 500_000 + index * 37_000,
      })),
    /** One balance for each cashier and day, from the orders of that day. */
    shiftbalance: ({ rows }) =>
      [
        ...groupBy(
          rows('order')
            .filter((order) => order.status === 'Z')
            .slice(-500),
          (order): string => `${order.order_date.slice(0, 10)}|${order.cashier}`,
        ),
      ]
        .map(([key, orders]) => {
          // Takes apart the key made for grouping, so a cashier's name must not contain "|". Since
          // just the last 500 orders with status "Z" are grouped, a balance can cover fewer orders
          // than the cashier had that day.
          const [shift_date, cashier_name] = key.split('|');
          const paidBy = (modes: number[]) =>
            sum(
              orders.filter((order) => modes.includes(order.payment_mode_id)),
              (order) => order.paid_amount,
            );
          // Depends on the number of orders and not on a random draw, so the same orders give the
          // same result: a group of 10 is 2000 short, a group of 11 is even.
          const difference = orders.length % 5 === 0 ? -2000 : 0;
          return {
            shift_date,
            cashier_name,
            start_time: `${shift_date} 07:00:00`,
            end_time: `${shift_date} 21:30:00`,
            begin: 500_000,
            cash: paidBy([1]),
            others: [
              ['QRIS', paidBy([3])],
              ['Kartu Debit', paidBy([4])],
              ['Transfer Bank', paidBy([2])],
            ],
            difference,
          };
        })
        .reverse(),
    'zemtaksupport/access': ({ now }) => [
      {
        user: 'Dewi Lestari',
        start_date: toDate(addDays(now, -40)),
        end_date: toDate(addDays(now, -33)),
        access_day: 7,
        note: 'Pengaturan printer',
        status: 0,
      },
    ],
  },
  // Where a name occurs twice in an object, the later entry wins. pos_receipt_print_item_notes is
  // in EXTENDED and gets 0 from the spread, then 1 from its own line; placed before the spread,
  // that 1 would be lost. The receipt names are the one list whose flags start at 1. The store row
  // provides the name and the kiosk logo.
  settings: ({ store }) => ({
    posExt: {
      ...flags(EXTENDED),
      ...flags(
        'pos_disable_print_check disable_reprint_open_drawer pos_track_server offline_sales mandatory_gender',
      ),
      pos_receipt_print_item_notes: 1,
    },
    disable_dine_in: 0,
    pos_local_server: '',
    pos_resto_bill_before_meal: 0,
    pos_hide_order_no: 0,
    pos_pass_key_for_draft_unpaid: 0,
    pos_pass_key_unpaid: null,
    pos_pass_key_for_draft: 0,
    pos_pass_key: null,
    pos_pass_key_for_discount: 1,
    pos_pass_key_discount: '258013',
    pos_pass_key_for_customer: 0,
    pos_pass_key_customer: null,
    with_shift: 1,
    shift_start_cash: 500_000,
    pos_hide_closing_expected_amount: 0,
    pos_disallow_sell_no_stock: 0,
    pos_always_check_stock: 1,
    transfer_stock_manual_posting: 1,
    stock_auto_post_profit_loss: 0,
    queue: { activated: 1 },
    pos_receipt_header: store.name,
    pos_receipt_email_title: `Struk ${store.name}`,
    pos_receipt_note: 'Terima kasih atas kunjungan Anda',
    pos_report_emails: 'owner@zemtak.test',
    auto_email_closing_sales: 1,
    tax: {
      tax_name: 'PB1',
      tax_percent: 10,
      service_charge_percent: 5,
      ...flags(
        'tax_optional price_tax_included shipping_taxable service_charge_optional service_charge_non_taxable price_service_charge_included pos_tax_before_discount pos_take_away_no_tax pos_take_away_with_service_charge pos_food_delivery_with_rounding pos_food_delivery_with_service_charge',
      ),
      pos_food_delivery_with_tax: 1,
    },
    kiosk: {
      logo: store.logo,
      banner: `${OWN_ORIGIN}/pictures/goods/cup-30.svg`,
      on_start_select_dine_in: 1,
      ...flags(
        'on_start_select_table on_start_input_total_guest on_start_input_customer on_start_input_initial',
      ),
    },
    rounding: { enable: 1, rounding_mode: 1, amount_divider: 100, amount_breakpoint: 50 },
    receipt: {
      is_active: 1,
      ...flags(
        'customer_name customer_address customer_phone_number invoice_number order_date payment_due_date payment_method total_amount',
        1,
      ),
      signature: 0,
      customer_identity_title: 'Kepada',
      invoice_number_title: 'Nomor',
      order_date_title: 'Tanggal',
      payment_due_date_title: 'Jatuh tempo',
      payment_method_title: 'Pembayaran',
      total_amount_title: 'Total',
      business_name: store.name,
      signature_image: null,
      signature_image_lg: null,
      receipt_sales_theme_id: 1,
    },
  }),
};
