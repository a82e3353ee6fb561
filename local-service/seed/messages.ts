/*
 * Seeds the email and SMS message templates, two staff notes on stock changes, a list of
 * soon-to-expire stock and the Twilio settings. Both template tables come from one list of message
 * types, so their ids and wording stay in step. The notes and the expiry list refer to products
 * already seeded for the store.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import type { Row } from '../engine/types';

/** Message types: [name, description] in Indonesian, the same in English, and the default text. */
const KINDS: [[string, string], [string, string], string][] = [
  [
    ['Pesanan baru', 'Dikirim saat pesanan dibuat'],
    ['New order', 'Sent when an order is made'],
    'Halo [customer_name], pesanan [order_no] sudah kami terima.',
  ],
  [
    ['Menunggu pembayaran', 'Pengingat pembayaran'],
    ['Waiting for payment', 'A reminder to pay'],
    'Halo [customer_name], mohon selesaikan pembayaran [total_amount] untuk [order_no].',
  ],
  [
    ['Pembayaran diterima', 'Dikirim setelah pembayaran dicatat'],
    ['Payment received', 'Sent when a payment is recorded'],
    'Terima kasih, pembayaran untuk [order_no] sudah kami terima.',
  ],
  [
    ['Pesanan dikirim', 'Dengan nomor resi'],
    ['Order shipped', 'With the tracking number'],
    'Pesanan [order_no] sedang dikirim. Nomor resi: [tracking_no].',
  ],
  [
    ['Pesanan dibatalkan', 'Dikirim saat pesanan dibatalkan'],
    ['Order canceled', 'Sent when an order is canceled'],
    'Pesanan [order_no] dibatalkan.',
  ],
  [
    ['Retur disetujui', 'Dikirim saat retur disetujui'],
    ['Return approved', 'Sent when a return is approved'],
    'Retur untuk [order_no] sudah disetujui.',
  ],
  [
    ['Ulang tahun', 'Ucapan untuk pelanggan'],
    ['Birthday', 'A greeting for the customer'],
    'Selamat ulang tahun, [customer_name]!',
  ],
  [
    ['Poin berakhir', 'Pengingat poin loyalitas'],
    ['Points expire', 'A reminder of loyalty points'],
    'Poin Anda akan berakhir pada [expiry_date].',
  ],
  [
    ['Struk digital', 'Dikirim kasir setelah pembayaran'],
    ['Digital receipt', 'Sent by the POS after a payment'],
    'Terima kasih sudah berbelanja di [store_name]. Struk Anda: [receipt_link]',
  ],
];

/**
 * Returns a table seeder that makes one row per message type and adds the fields that the callback
 * supplies. Ids are list positions from 1 to 9, so reordering KINDS would change which message an
 * id means. The callback's fields are spread last and would win over a base field of the same
 * name. Bracketed words such as [order_no] stay in the text unfilled.
 */
const templates = (more: (text: string, index: number, name: string) => Row) => () =>
  KINDS.map(([words, english, text], index) => ({
    id: index + 1,
    words,
    english,
    body: text,
    ...more(text, index, words[0]),
  }));

/**
 * Email rows add a type id that runs from 21 to 29 and a subject made of the Indonesian name; SMS
 * rows repeat the default text as their template.
 */
export const messages: DomainSeed = {
  store: {
    emailnotify: templates((_text, index, name) => ({
      email_notify_type_id: index + 21,
      subject: `${name} - [store_name]`,
    })),
    smsnotify: templates((text) => ({ template: text })),
    // The message text depends on tipe_name, so the two strings must match exactly. Both notes
    // point to the first product that tracks stock, and product_id is undefined when there is
    // none.
    staffnote: ({ rows, now }) =>
      [
        ['Stock Out', 'Dua botol pecah'],
        ['Stock In', 'Bonus dari pemasok'],
      ].map(([tipe_name, note], index) => ({
        staff_name: 'Budi Santoso',
        message: tipe_name === 'Stock In' ? 'stok ditambah 6' : 'stok dikurangi 2',
        tipe_name,
        note,
        product_id: rows('product').find((row) => row.track_inventory)?.id,
        time: toTime(addDays(now, -index - 1)),
      })),
    // The second filter counts positions in the already filtered list, so it takes the 4th, 44th,
    // 84th and so on; fewer than four candidates give an empty table. The quantity is capped by
    // what is in stock: with 5 in stock and a draw of 9, the row says 5.
    expiredstock: ({ rows, now, random }) =>
      rows('product')
        .filter((row) => row.track_inventory && row.stock_qty > 0 && !row.has_variant)
        .filter((_, index) => index % 40 === 3)
        .map((row) => ({
          product_id: row.id,
          product_name: row.name,
          sku: row.sku,
          qty: Math.min(row.stock_qty, random.between(2, 12)),
          expired_date: toDate(addDays(now, random.between(2, 28))),
        })),
  },
  // setUpNewStore merges blanks over this group and sets its status to 'I'. A field added here but
  // not there would keep its sample value in a new store.
  settings: () => ({
    twilio: {
      account_sid: 'AC0000000000000000000000000000demo',
      auth_token: 'not-a-real-token',
      from_number: '+6281100002222',
      status: 'A',
    },
  }),
};
