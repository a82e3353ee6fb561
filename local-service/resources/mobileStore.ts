/*
 * Declares the endpoints of the mobile shop: theme, navigation, banners, highlights, look books,
 * home page sections, article tags and payment modes. Rule objects are handed to table, view and
 * settings, with read shaping what a request stores, show adding computed fields to a reply and
 * saved acting after a write. Products, articles and linked records are looked up when a reply is
 * built, so names and counts follow the current data.
 */
import { ok } from '../engine/responses';
import { alias, settings, special, table, view, type TableRules } from '../engine/declare';
import { idList } from '../engine/lists';
import { byId } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { readLink, showLink } from './links';
import { lookbook } from './structures';
import { onlinePayment, paymentTypes } from './website';

/**
 * A name containing a slash is taken as a full address and kept; "a.png" becomes an address in the
 * uploads folder of OWN_ORIGIN.
 */
const address = (name: string) => (name.includes('/') ? name : `${OWN_ORIGIN}/uploads/${name}`);

const link: TableRules = { perPage: 100, show: showLink, read: readLink };

const banner: TableRules = {
  ...link,
  // The photo is set when a file name differs from the stored one. A form that sends the old name
  // back leaves photo and photo_name out, so the address already stored is not rebuilt.
  read: ({ file_name, ...fields }, _call, before) => ({
    ...readLink(fields),
    ...(file_name && file_name !== before?.photo_name
      ? { photo: address(file_name), photo_name: file_name }
      : {}),
  }),
  uploaded: (file) => [file],
};

const bannerGroup: TableRules = {
  sort: '-id',
  perPage: 1000,
  show: (row) => ({ banner_count: row.banners.length, photo_md: row.banners[0]?.photo_url ?? '' }),
  // Existing images are sent back as file names only.
  read: (body, _call, before) => ({
    ...body,
    banners: (body.banners ?? []).map(({ file_name, title: _title, ...entry }: Row) => ({
      link_type_id: null,
      ...entry,
      photo_name: file_name,
      photo_url:
        before?.banners.find(({ photo_name }: Row) => photo_name === file_name)?.photo_url ??
        address(String(file_name)),
    })),
  }),
};

/**
 * A product or variant that no longer exists gives empty texts instead of an error. The photo
 * comes from the variant when there is one, with no fallback to the product's.
 */
const shown = (call: Call, products: Row[]): Row[] =>
  products.map(({ product_id, variant_id }) => {
    const product = byId(call, 'product', product_id);
    const variant = byId(call, 'productvariants', variant_id);
    return {
      product_id,
      variant_id,
      product_name: product?.name ?? '',
      variant_name: variant?.name ?? '',
      photo: (variant ?? product)?.photo_md ?? '',
      photo_md: (variant ?? product)?.photo_md ?? '',
    };
  });

const highlight: TableRules = {
  sort: '-id',
  perPage: 1000,
  show: (row, call) => ({ product_count: row.products.length, products: shown(call, row.products) }),
};

/** Web shop look books, sent as a multipart form with their image. */
const lookbookForm: TableRules = {
  ...lookbook,
  fields: [...lookbook.fields!, 'product_count'],
  writes: true,
  perPage: 1000,
  show: (row, call) => ({ ...lookbook.show!(row, call), product_count: row.related_ids.length }),
  // Without an uploaded file, photo_md stays as lookbook.read returned it.
  read: (body, call, before) => ({
    ...lookbook.read!(body, call, before),
    ...(call.file && { photo_md: storeUpload(call).url }),
  }),
};

const SECTIONS: Record<string, [table: string, kind: [string, string]]> = {
  BN: ['mobile/banner', ['Banner', 'Banner']],
  LB: ['lookbook', ['Look book', 'Look book']],
  HP: ['mobile/highlight', ['Sorotan produk', 'Highlight']],
  AR: ['articletag', ['Artikel', 'Article']],
};

const section: TableRules = {
  perPage: 100,
  show: (row, call) => {
    // An unknown code falls back to the banner entry, so the link's name is then looked up among
    // the banners.
    const [name, kind] = SECTIONS[row.beranda_id] ?? SECTIONS.BN!;
    return { beranda_name: call.say(...kind), link_name: byId(call, name, row.link_id)?.name ?? '' };
  },
  // An empty, zero or unreadable view_order keeps the old place. A new section goes last, so with
  // 4 sections it gets 5.
  read: (body, call, before) => ({
    ...body,
    view_order: Number(body.view_order) || before?.view_order || call.rows('mobileberanda').length + 1,
  }),
  // A section saved with a status other than A is removed from the table, so switching it off
  // deletes it.
  saved: (row, call) => {
    const rows = call.rows('mobileberanda');
    if (row.status !== 'A') rows.splice(rows.indexOf(row), 1);
  },
};

const tag: TableRules = {
  perPage: 1000,
  show: (row, call) => {
    const articles = call
      .rows('article')
      .filter((article) => idList(article.tag_ids).includes(String(row.id)));
    // The cover is the first photo of the first article carrying the tag, and empty when there is
    // none.
    return {
      cover: articles[0]?.photos[0]?.photo_md ?? '',
      article_count: articles.length,
      articles: articles.map(({ id, title, description, created_time, photos }) => ({
        id,
        title,
        summary: description,
        created_time,
        photos: photos.map(({ photo_md }: Row) => ({ file_name: photo_md })),
      })),
    };
  },
};

const counts = (call: Call) => {
  // Counts the rows of a table. setting_count below differs: it is the number of keys in the
  // settings record.
  const of = (name: string) => call.rows(name).length;
  return ok({
    theme: call.settings.mobileTheme,
    count: {
      home_section_count: of('mobileberanda'),
      banner_count: of('mobile/banner'),
      navigation_count: of('mobilenav'),
      highlight_count: of('mobile/highlight'),
      setting_count: Object.keys(call.settings.mobileSetting).length,
      lookbook_count: of('lookbook'),
    },
  });
};

export const mobileStore = [
  special('GET /mobile/store/data', counts),
  settings('/mobile/store/theme', 'mobileTheme', {
    saved: (_changed, call) => void (call.settings.mobileTheme.last_update = call.db.now()),
  }),
  view('/mobile/store/preview', 'mobileberanda', { perPage: 100, fields: ['id', 'beranda_id', 'link_id'] }),
  settings('/mobilesetting', 'mobileSetting', {
    // An empty splash_background is passed on as it is, since address would turn it into a link to
    // no file.
    show: (record) => ({
      ...record,
      splash_background: record.splash_background && address(record.splash_background),
    }),
  }),
  table('/mobilenav', link),
  table('/mobilebanner', banner),
  table('/mobile/banner', bannerGroup),
  table('/mobile/highlight', highlight),
  view('/mobilelookbook', 'lookbook', lookbookForm),
  alias('/mobilelookbook/upload', '/mobilelookbook', 'update'),
  view('/mobilelookbookgroup', 'lookbookgroup'),
  table('/mobileberanda', section),
  view('/mobilearticletag', 'articletag', tag),
  view('/mobile/page', 'page', {
    search: ['title'],
    show: (row) => ({ photo_xs: row.photos[0]?.photo_xs ?? '' }),
  }),
  table('/paymentmodes', onlinePayment),
  special('GET /paymentmodes/payment', (call) => ok(paymentTypes(call), { meta: {} })),
];
