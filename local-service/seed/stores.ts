import type { StoreInfo, StoreRecord } from '@/state/records';
import type { DomainSeed } from '../engine/database';
import { addDays, toTime } from '../engine/dates';
import type { Row, Typed } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { placeIn } from './regions';

export const ROLE_NAMES: Record<string, [indonesian: string, english: string]> = {
  OW: ['Pemilik', 'Owner'],
  SP: ['Supervisor', 'Supervisor'],
  AS: ['Asisten Supervisor', 'Assistance Supervisor'],
  ST: ['Staf', 'Staff'],
  PO: ['Staf POS', 'POS Staff'],
  PS: ['Staf POS Senior', 'POS Senior Staff'],
  RP: ['Laporan', 'Report'],
  SA: ['Admin Penjualan', 'Sales Admin'],
  PT: ['Pembelian + Stok', 'Purchase + Stock'],
  SS: ['Penjualan + Stok', 'Sales + Stock'],
  LW: ['Logistik + Gudang', 'Logistic + Warehouse'],
  PJ: ['Perpajakan', 'Taxation'],
};

/** [url_id, name, city, business type, the main owner's role, extra fields] */
const STORES: [string, string, string, number, string, Row?][] = [
  ['kopi-senja', 'Kopi Senja', 'Jakarta Selatan', 7, 'OW', { is_onlineshop: 1 }],
  ['kopi-senja-bandung', 'Kopi Senja Bandung', 'Bandung', 7, 'OW'],
  ['kopi-senja-jogja', 'Kopi Senja Yogyakarta', 'Yogyakarta', 7, 'OW'],
  ['roti-makmur-pusat', 'Roti Makmur Pusat', 'Jakarta Pusat', 5, 'OW', { is_franchisor: 1 }],
  ['roti-makmur-tebet', 'Roti Makmur Tebet', 'Jakarta Selatan', 5, 'OW', { franchisor_reference_id: 104 }],
  ['roti-makmur-dago', 'Roti Makmur Dago', 'Bandung', 5, 'OW', { franchisor_reference_id: 104 }],
  ['warung-bu-sri', 'Warung Bu Sri', 'Semarang', 1, 'PO'],
  // Has cents, and sells fruit by weight.
  [
    'toko-sumber-rejeki',
    'Toko Sumber Rejeki',
    'Batam',
    2,
    'OW',
    { currency_id: 'SGD', currency_name: 'Dolar Singapura' },
  ],
  ['batik-larasati', 'Batik Larasati', 'Surakarta', 3, 'OW', { is_onlineshop: 1, is_pos: 0 }],
  ['griya-tanaman', 'Griya Tanaman Hias', 'Bogor', 9, 'SP'],
  ['apotek-sehat', 'Apotek Sehat Bersama', 'Malang', 8, 'OW'],
  ['bengkel-jaya', 'Bengkel Jaya Motor', 'Bekasi', 10, 'OW'],
  ['toko-buku-aksara', 'Toko Buku Aksara', 'Depok', 6, 'SS'],
  ['ayam-geprek-juara', 'Ayam Geprek Juara', 'Sidoarjo', 1, 'OW'],
  ['salon-cantika', 'Salon Cantika', 'Denpasar', 11, 'OW'],
  ['es-teh-nusantara', 'Es Teh Nusantara', 'Makassar', 7, 'OW'],
  ['sepatu-langkah', 'Sepatu Langkah Baru', 'Medan', 3, 'PS'],
  ['mainan-ceria', 'Mainan Ceria dan Perlengkapan Anak Keluarga Bahagia', 'Tangerang Selatan', 4, 'OW'],
  // Outlets that belong to other people.
  ...['Surabaya', 'Semarang', 'Yogyakarta', 'Denpasar', 'Makassar', 'Medan', 'Bekasi', 'Malang'].map(
    (city): [string, string, string, number, string, Row] => [
      `roti-makmur-${city.toLowerCase()}`,
      `Roti Makmur ${city}`,
      city,
      5,
      '',
      { franchisor_reference_id: 104 },
    ],
  ),
];

export const MAIN_STORE = 101;

const BUSINESS: [string, 0 | 1][] = [
  ['Restoran', 1],
  ['Toko Kelontong', 0],
  ['Fashion', 0],
  ['Mainan & Hobi', 0],
  ['Toko Roti & Kue', 1],
  ['Buku & Alat Tulis', 0],
  ['Kafe & Kedai Minuman', 1],
  ['Apotek & Kesehatan', 0],
  ['Tanaman & Taman', 0],
  ['Otomotif', 0],
  ['Kecantikan & Salon', 0],
  ['Elektronik', 0],
  ['Jasa', 0],
];

const storeRow = (
  [url_id, name, city, business, , special]: (typeof STORES)[number],
  index: number,
  now: Date,
): Typed<Omit<StoreRecord, 'role_id'>> => ({
  id: 101 + index,
  store_id: 101 + index,
  url_id,
  name,
  logo: `${OWN_ORIGIN}/pictures/logo/${url_id}.svg?name=${encodeURIComponent(name)}`,
  business_type_id: business,
  is_store_active: 1,
  is_pos: 1,
  is_onlineshop: 0,
  is_franchisor: 0,
  franchisor_reference_id: null,
  with_lpoint: 1,
  pos_resto_mode: BUSINESS[business - 1]![1],
  currency_id: 'IDR',
  currency_name: 'Rupiah Indonesia',
  city_name: city,
  created_time: toTime(addDays(now, -30 * (index + 6))),
  ...special,
});

export const stores: DomainSeed = {
  shared: {
    store: ({ now }) => STORES.map((entry, index) => storeRow(entry, index, now)),
    businesstype: () => BUSINESS.map(([name, resto_mode], index) => ({ id: index + 1, name, resto_mode })),
    membership: () => [
      ...STORES.map((entry, index) => ({ user_id: 1, store_id: 101 + index, role_id: entry[4] })).filter(
        (entry) => entry.role_id,
      ),
      { user_id: 2, store_id: MAIN_STORE, role_id: 'ST' },
      { user_id: 3, store_id: MAIN_STORE, role_id: 'PO' },
      { user_id: 3, store_id: 102, role_id: 'PO' },
    ],
  },
  settings: ({ store, db }): StoreInfo => {
    const place = store.city_name ? placeIn(store.city_name, 1) : {};
    const business = db.find('businesstype', store.business_type_id);
    return {
      name: store.name,
      logo: store.logo,
      is_company: 1,
      business_type_id: store.business_type_id,
      business_type_name: business?.name,
      email: `halo@${store.url_id}.test,gudang@${store.url_id}.test`,
      phone_1: '+628112345678',
      phone_2: '',
      phone_3: '',
      address: 'Jl. Wijaya I No. 12',
      ...place,
      location_lat: '-6.2443',
      location_lon: '106.8036',
      website_published: 1,
      link_facebook: `facebook.com/${store.url_id}`,
      csi_status: 0,
      timezone: 'Asia/Jakarta',
    };
  },
  store: {
    storebranches: ({ store }) =>
      store.id === MAIN_STORE
        ? [
            { id: 102, centralized_crm: 1, centralized_product_price: 0 },
            { id: 103, centralized_crm: 0, centralized_product_price: 1 },
          ]
        : [],
  },
};
