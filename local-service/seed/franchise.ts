/*
 * Builds sample franchise data for stores that act as franchisor and nothing for the others. The
 * per-outlet terms come from the store rows that name the current store as their franchisor, so
 * they follow whatever stores are seeded. The remaining tables are fixed lists turned into rows,
 * with times counted back from the seeding clock.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toTime } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';

/** Franchise terms per outlet; the id is the outlet's store id. */
const terms = ({ store, db, now }: Seeding): Row[] =>
  db
    .rows('store')
    .filter((outlet) => outlet.franchisor_reference_id === store.id)
    .map((outlet, index) => {
      // The four indicators add up to 100 because hpp loses what profit gains: index 0 gives 20 +
      // 25 + 50 + 5 and index 2 gives 30 + 25 + 40 + 5.
      const shares = {
        locking_cost: index % 3 ? 'S' : 'D',
        profit_indicator: 20 + (index % 3) * 5,
        fix_opex_indicator: 25,
        hpp_indicator: 50 - (index % 3) * 5,
        royalty_indicator: 5,
      };
      // Index 8 gets 'F', index 9 gets 'P' and the rest 'A'. The next_month override at index 2
      // must name both changed fields after the spread, which keeps the total at 100: 27 + 28 + 40
      // + 5.
      return {
        id: outlet.id,
        status_added: index === 8 ? 'F' : index === 9 ? 'P' : 'A',
        category_id: 1 + (index % 3),
        level_id: 1 + (index % 3),
        ...shares,
        next_month: index === 2 ? { ...shares, profit_indicator: 27, fix_opex_indicator: 28 } : null,
        accepted_time: toTime(addDays(now, -40 * (index + 2))),
      };
    });

const goods = (kind: string) => `${OWN_ORIGIN}/pictures/goods/${kind}.svg`;

/**
 * Title, content and picture kinds. An empty picture list simply yields empty media.
 */
const MARKETING: [string, string, string[]][] = [
  [
    'Promo Roti Hangat Pagi',
    'Beli dua roti manis sebelum pukul 10 dan dapatkan kopi susu gratis.',
    ['bread-2', 'cup-5'],
  ],
  [
    'Poster Kue Lebaran',
    'Poster ukuran A3 untuk etalase depan, dipasang dua minggu sebelum hari raya.',
    ['cake-8'],
  ],
  ['Tampilan Media Sosial Juli', 'Tiga gambar siap unggah beserta teksnya.', ['bread-11', 'cake-3', 'cup-9']],
  ['Panduan Logo', 'Pakai logo di atas latar polos dengan jarak bebas selebar satu huruf.', []],
];

const TRAINING: [string, string, string][] = [
  ['Cara Menata Etalase', 'img', goods('bread-6')],
  [
    'Standar Kebersihan Dapur',
    'pdf',
    `${OWN_ORIGIN}/pictures/document/standar-kebersihan.pdf?title=Standar+Kebersihan+Dapur`,
  ],
  ['Resep Adonan Dasar', 'pdf', `${OWN_ORIGIN}/pictures/document/adonan-dasar.pdf?title=Resep+Adonan+Dasar`],
  ['Video Melayani Pelanggan', 'link', 'https://contoh.test/melayani-pelanggan'],
];

/**
 * Wraps a row builder so that it does not run for a store that is no franchisor; such a store gets
 * an empty table.
 */
const forFranchisor = (rows: (seeding: Seeding) => Row[]) => (seeding: Seeding) =>
  seeding.store.is_franchisor ? rows(seeding) : [];

/**
 * The ids here must cover what the terms assign, which is 1 + index % 3 for both category and
 * level, so no outlet uses levels 4 and 5.
 */
export const franchise: DomainSeed = {
  store: {
    franchiseoutlet: forFranchisor(terms),
    franchisecategory: forFranchisor(() =>
      ['Ruko', 'Kios Mal', 'Gerobak'].map((name, index) => ({ id: index + 1, name })),
    ),
    franchiselevel: forFranchisor(() =>
      ['Perunggu', 'Perak', 'Emas', 'Platina', 'Berlian'].map((name, index) => ({ id: index + 1, name })),
    ),
    marketingmaterial: forFranchisor(({ now }) =>
      MARKETING.map(([title, content, pictures], index) => ({
        title,
        content,
        notes: 'Berlaku di semua outlet.',
        media: pictures.map((kind, place) => ({ id: (index + 1) * 10 + place, media: goods(kind) })),
        created_time: toTime(addDays(now, -5 - index * 13)),
      })),
    ),
    trainingmaterial: forFranchisor(({ now }) =>
      TRAINING.map(([title, document_type, source], index) => ({
        title,
        document_type,
        source,
        created_time: toTime(addDays(now, -9 - index * 21)),
      })),
    ),
  },
  // Settings are an object rather than rows, so forFranchisor does not fit and the check is
  // repeated.
  settings: ({ store }) =>
    store.is_franchisor
      ? {
          brand: {
            link_instagram: 'instagram.com/rotimakmur',
            link_tiktok: 'tiktok.com/@rotimakmur',
            loss_indicator: 10,
            profit_indicator: 25,
            use_default_outlet_performance: 0,
          },
        }
      : {},
};
