/**
 * Holds the terms for e-wallets and QRIS in Indonesian and English, as data that the terms dialog
 * draws. Small helpers build points and headed entries, and terms arranges them into sections
 * around the entries that both documents share. Numbers are not stored: the dialog derives them
 * from positions, so reordering a list renumbers it.
 */
export type Words = { id: string; en: string };
/** `type` is the bullet, or "number" for a numbered point. */
export type TermsClause = Words & { type: string; sub?: TermsClause[] };
/** With a `type` it has a numbered heading. */
type Entry = Partial<Words> & { type?: string; title?: Words; sub?: TermsClause[] };
/**
 * A list of sections. A section without a title is drawn without a heading.
 */
export type TermsDocument = { title?: Words; content: Entry[] }[];

/**
 * Numbered unless a bullet is passed as the third argument.
 */
const point = (id: string, en: string, type = 'number'): TermsClause => ({ type, id, en });
/**
 * The words go into title and not into id and en, so the dialog prints them as a numbered heading
 * and no body text. The remaining arguments become the points under it.
 */
const entry = (id: string, en: string, ...sub: TermsClause[]): Entry => ({
  type: 'number',
  title: { id, en },
  sub,
});

/**
 * One object used in both documents, like data, conduct and ending: a change of wording here
 * reaches e-wallet and QRIS alike.
 */
const truth = entry(
  'Kebenaran data',
  'Correct details',
  point(
    'Data, foto dokumen, dan rekening yang Anda kirim adalah benar, masih berlaku, dan milik Anda atau usaha Anda.',
    'The details, documents and bank accounts that you send are correct, valid, and belong to you or your business.',
  ),
  point(
    'Beri tahu kami bila ada yang berubah, agar pencairan dana tidak terhambat.',
    'Tell us when something changes, so that your payouts are not held up.',
  ),
);

const data = entry(
  'Penggunaan data',
  'Use of your details',
  point(
    'Data Anda diteruskan kepada penyedia pembayaran hanya untuk memeriksa dan menjalankan layanan ini.',
    'Your details are passed on to the payment provider only to check your application and to run this service.',
  ),
  point(
    'Penyedia pembayaran dapat meminta dokumen tambahan atau mengunjungi tempat usaha Anda.',
    'The payment provider may ask for more documents or visit your premises.',
  ),
);

/**
 * The first point is spread into a new object because point takes no nested clauses. It is drawn
 * as "1." with two bullets under it, and the next point follows as "2.", since bullets do not
 * count on the outer level.
 */
const conduct = entry(
  'Menerima pembayaran',
  'Accepting payments',
  {
    ...point(
      'Terima pembayaran hanya untuk barang dan jasa yang benar-benar Anda jual:',
      'Accept payments only for goods and services that you really sell:',
    ),
    sub: [
      point('tidak untuk barang yang dilarang hukum;', 'not for goods that the law forbids;', '•'),
      point('tidak untuk menukar saldo menjadi uang tunai.', 'not to turn a balance into cash.', '•'),
    ],
  },
  point(
    'Pelanggan membayar harga yang sama seperti dengan cara pembayaran lain.',
    'Customers pay the same price as with any other way to pay.',
  ),
);

/**
 * The promise that a refused application can be sent again matches mayApply, which accepts the
 * rejected state. Keep the two in step.
 */
const ending = entry(
  'Penolakan dan penghentian',
  'Refusal and end of the service',
  point(
    'Penyedia pembayaran memutuskan setiap pengajuan. Pengajuan yang ditolak dapat dikirim kembali.',
    'The payment provider decides on each application. You can apply again after a refusal.',
  ),
  point(
    'Layanan dapat dihentikan bila ketentuan ini dilanggar. Dana dari penjualan yang sah tetap dibayarkan.',
    'The service may end when these terms are broken. The money of rightful sales is still paid out.',
  ),
);

/**
 * The opening entry has no type, so it appears as a plain paragraph without a number. Numbers
 * restart in each section: the application has 1 to 3, and the service has conduct as 1, fees as 2
 * and the entries in more from 3. The service name is inserted unchanged in both languages.
 */
const terms = (service: string, fees: TermsClause[], ...more: Entry[]): TermsDocument => [
  {
    content: [
      {
        id: `Dengan menyetujui ketentuan ini, Anda mengajukan penerimaan pembayaran ${service} untuk outlet yang Anda pilih.`,
        en: `By agreeing to these terms you apply to accept ${service} payments at the outlets that you have chosen.`,
      },
    ],
  },
  { title: { id: 'Pengajuan', en: 'The application' }, content: [truth, data, ending] },
  {
    title: { id: 'Layanan', en: 'The service' },
    content: [conduct, entry('Biaya dan pencairan', 'Fees and payouts', ...fees), ...more],
  },
];

/**
 * Speaks of one bank account per outlet, in line with the wallet form, which asks for the account
 * on a page for each chosen outlet.
 */
export const TermsConditionsEwallet = terms('e-wallet', [
  point(
    'Setiap transaksi dikenai biaya sesuai e-wallet yang dipakai pelanggan.',
    'Each transaction carries the fee of the e-wallet that the customer pays with.',
  ),
  point(
    'Dana setiap outlet dikirim ke rekening yang Anda isi untuk outlet tersebut.',
    'The money of each outlet goes to the bank account that you have given for it.',
  ),
]);

/**
 * Differs from the e-wallet terms in naming a single account for all outlets, and in the
 * additional entry about the QR code, which becomes number 3 of the service section.
 */
export const TermsConditionsQris = terms(
  'QRIS',
  [
    point(
      'Biaya setiap transaksi mengikuti ketentuan QRIS yang berlaku.',
      'The fee of each transaction follows the rules for QRIS that are in force.',
    ),
    point(
      'Dana semua outlet dikirim ke satu rekening yang Anda isi pada formulir.',
      'The money of all outlets goes to the one bank account that you have given.',
    ),
  ],
  entry(
    'Kode QR',
    'The QR code',
    point(
      'Kode QR hanya berlaku untuk outlet yang namanya tercantum. Jangan mengubah atau meminjamkannya.',
      'A QR code is good only for the outlet that it names. Do not change it or lend it out.',
    ),
  ),
);
