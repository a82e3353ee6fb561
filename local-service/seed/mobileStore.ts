/*
 * Seeds the content of a store's mobile app: navigation, banners, highlighted products, home page
 * blocks, payment modes and theme. Most of it is fixed, while highlights and payment modes are
 * taken from rows the store already has. Pictures are addressed by a drawing name made of a kind
 * and a hue.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toTime } from '../engine/dates';
import { OWN_ORIGIN } from '../engine/uploads';

const picture = (kind: string, hue: number) => `${OWN_ORIGIN}/pictures/goods/${kind}-${hue}.svg`;

/**
 * The two highlights take neighbouring slices of the product list, positions 0 to 5 and 6 to 11,
 * so they never overlap; a store with six products or fewer gets an empty second one.
 */
export const mobileStore: DomainSeed = {
  store: {
    mobilenav: () =>
      [
        ['Beranda', 'HOM'],
        ['Kategori', 'CTL'],
        ['Promo', 'SAL'],
        ['Artikel', 'ART'],
      ].map(([title, link_type_id]) => ({ title, link_type_id, link_id: null, link_url: '' })),
    // The banner is spread after the defaults, so it overrides only what it names: the third one
    // becomes unpublished. It also has no link type, which makes has_link 0. "drawn" is taken out
    // first because it only serves to build the file name.
    mobilebanner: () =>
      [
        { title: 'Gratis antar', drawn: 'cup-200', link_type_id: 'SAL' },
        { title: 'Kopi baru', drawn: 'bag-150', link_type_id: 'PCL', link_id: 1 },
        { title: 'Kado akhir tahun', drawn: 'cake-30', published: 0 },
      ].map(({ drawn, ...banner }) => ({
        photo: `${OWN_ORIGIN}/pictures/goods/${drawn}.svg`,
        photo_name: `${drawn}.svg`,
        published: 1,
        has_link: banner.link_type_id ? 1 : 0,
        link_type_id: null,
        link_id: null,
        link_url: '',
        ...banner,
      })),
    // Copies the store's payment modes without their ids, so that a copy does not carry the id of
    // its source row.
    paymentmodes: ({ rows }) => rows('paymentmode').map(({ id: _id, ...row }) => row),
    'mobile/banner': () =>
      Object.entries({
        'Banner Utama': ['cup-20', 'glass-40', 'bag-150'],
        'Promo Akhir Pekan': ['cake-30', 'bread-60'],
        Seduhan: ['tool-200'],
      }).map(([name, pictures]) => ({
        name,
        banners: pictures.map((drawn) => ({
          has_link: 0,
          link_type_id: null,
          link_url: '',
          photo_name: `${drawn}.svg`,
          photo_url: `${OWN_ORIGIN}/pictures/goods/${drawn}.svg`,
        })),
      })),
    'mobile/highlight': ({ rows }) =>
      ['Terlaris', 'Baru Minggu Ini'].map((name, index) => ({
        name,
        products: rows('product')
          .slice(index * 6, index * 6 + 6)
          .map((row) => ({ product_id: row.id, variant_id: null })),
      })),
    // The order of this list sets view_order, from 1 to 3.
    mobileberanda: () =>
      [
        { beranda_id: 'BN', link_id: 1 },
        { beranda_id: 'HP', link_id: 1 },
        { beranda_id: 'AR', link_id: 1 },
      ].map((row, index) => ({ ...row, status: 'A', view_order: index + 1 })),
  },
  settings: ({ now }) => ({
    mobileSetting: {
      website_lang_code: 'id',
      signin_required: 0,
      blocked_customer_registration: 0,
      allow_customer_view_stock: 1,
      splash_background: '',
    },
    mobileTheme: {
      theme_name: 'Senja',
      last_update: toTime(addDays(now, -20)),
      css: {
        theme: '#0078CE',
        primary_btn: '#0078CE',
        primary_btn_text: '#FFFFFF',
        primary_text: '#272727',
        secondary_text: '#6B7280',
        radius: 8,
      },
      screenshots: [{ filename: picture('cup', 200) }, { filename: picture('bag', 200) }],
    },
  }),
};
