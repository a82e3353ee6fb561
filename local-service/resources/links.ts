import { byId } from '../engine/relations';
import type { Call, Row } from '../engine/types';

/** Link types of menu entries and banners, with the table and field of each one's target. */
const TYPES: Record<string, [label: [string, string], table?: string, field?: string]> = {
  HOM: [['Beranda', 'Home']],
  CTL: [['Semua kategori', 'All categories']],
  PGR: [['Kategori produk', 'Product category'], 'productgroup', 'product_group_id'],
  PCL: [['Koleksi produk', 'Product collection'], 'collection', 'collection_id'],
  FEA: [['Unggulan', 'Featured']],
  NRL: [['Rilis terbaru', 'Latest release']],
  POP: [['Populer', 'Popular']],
  PRO: [['Pra-pesan', 'Pre-order']],
  SAL: [['Promo', 'Sale']],
  PRD: [['Produk', 'Product'], 'product', 'product_id'],
  PCB: [['Paket produk', 'Product packages']],
  PAG: [['Halaman', 'Web page'], 'page', 'page_id'],
  ART: [['Semua artikel', 'All articles']],
  ATT: [['Artikel menurut tag', 'Articles by tag'], 'articletag', 'article_tag_id'],
  TES: [['Testimoni', 'Testimonials']],
  FAQ: [['Tanya jawab', 'FAQ']],
  LBK: [['Look book', 'Look book']],
  TOU: [['Syarat penggunaan', 'Terms of use']],
  PPO: [['Kebijakan privasi', 'Privacy policy']],
  RFP: [['Kebijakan pengembalian', 'Refund policy']],
  EXL: [['Tautan luar', 'External link']],
};

export const linkTypes = (call: Call): Row[] =>
  Object.entries(TYPES).map(([id, [label]]) => ({ id, link_type_name: call.say(...label) }));

/** Requests name the target in a field per link type; the record stores a single id. */
export function readLink(body: Row): Row {
  if (!('link_type_id' in body)) return body;
  const {
    product_group_id,
    collection_id,
    product_id,
    page_id,
    article_tag_id,
    link_url = '',
    ...fields
  } = body;
  const targets: Row = { product_group_id, collection_id, product_id, page_id, article_tag_id };
  const field = TYPES[body.link_type_id]?.[2];
  return { ...fields, link_id: (field && targets[field]) ?? body.link_id ?? null, link_url };
}

export function showLink(row: Row, call: Call): Row {
  const [label, table] = TYPES[row.link_type_id] ?? [];
  const target = table ? byId(call, table, String(row.link_id).split('|')[0]) : undefined;
  return { link_type_name: label ? call.say(...label) : '', link_name: target?.name ?? target?.title ?? '' };
}
