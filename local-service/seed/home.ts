/*
 * Supplies the news items shared by all stores, together with a few survey flags and two tables
 * that start out empty. Each news item carries its Indonesian text at the top level and the
 * English one under "en", both built from the same entry of the list.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import { OWN_ORIGIN } from '../engine/uploads';

/**
 * Slug, Indonesian title and excerpt, then the English pair. The order matters because news
 * destructures by position, and "as const" lets the compiler know that each entry has exactly five
 * strings. Entries run from newest to oldest.
 */
const NEWS = [
  [
    'stok-opname',
    'Stok opname lebih cepat dengan pemindai',
    'Hitung stok dengan pemindai barcode.',
    'Faster stock counts with the scanner',
    'Count stock with a barcode scanner.',
  ],
  [
    'qris-semua-toko',
    'QRIS kini tersedia untuk semua toko',
    'Terima pembayaran dari semua dompet digital.',
    'QRIS is now available for every store',
    'Accept payments from every e-wallet.',
  ],
  [
    'laporan-pagi',
    'Laporan penjualan setiap pagi',
    'Ringkasan kemarin masuk ke email Anda pukul 7.',
    'Your sales report every morning',
    'Yesterday at a glance, in your inbox at 7.',
  ],
  [
    'promo-ramadan',
    'Siapkan promo untuk musim ramai',
    'Lima ide promosi yang terbukti menaikkan penjualan.',
    'Get your promotions ready for the season',
    'Five ideas that have proven to raise sales.',
  ],
  [
    'pesan-antar',
    'Atur jam pesan antar per hari',
    'Buka dan tutup layanan sesuai kesibukan dapur.',
    'Delivery hours for each day',
    'Open and close the service as the kitchen allows.',
  ],
  [
    'zemtak-accounting',
    'Pembukuan otomatis di Zemtak web',
    'Setiap transaksi tercatat di jurnal tanpa input ulang.',
    'Books that keep themselves in Zemtak for the browser',
    'Every transaction reaches your journals without typing it twice.',
  ],
  [
    'zemtak-x-jurnal',
    'Hubungkan Zemtak dengan Jurnal',
    'Penjualan dan pembelian mengalir ke pembukuan Anda.',
    'Connect Zemtak with Jurnal',
    'Sales and purchases flow into your books.',
  ],
] as const;

export const home: DomainSeed = {
  shared: {
    // Ids follow list position, so inserting an entry renumbers those after it. Dates step back
    // six days at a time: index 0 is yesterday and index 6 is 37 days ago. The slug also names the
    // logo file, and the title is encoded because it holds spaces.
    news: ({ now }) =>
      NEWS.map(([slug, title, excerpt, englishTitle, englishExcerpt], index) => ({
        id: index + 1,
        slug,
        title,
        excerpt,
        text: `${excerpt}\nFitur ini sudah aktif di toko Anda. Perbarui aplikasi bila belum terlihat.`,
        en: {
          title: englishTitle,
          excerpt: englishExcerpt,
          text: `${englishExcerpt}\nThis is already active in your store. Update the app if you can't see it yet.`,
        },
        image: `${OWN_ORIGIN}/pictures/logo/${slug}.svg?name=${encodeURIComponent(title)}`,
        date: toDate(addDays(now, -index * 6 - 1)),
      })),
  },
  settings: () => ({
    csat_survey: false,
    csat_survey_billing_item_id: 5001,
    net_promoter_due: false,
    satisfaction_due: false,
  }),
  store: {
    // No sample campaigns, so the table begins empty.
    campaign: () => [],
    surveyanswer: () => [],
  },
};
