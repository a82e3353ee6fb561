import { ok } from '../engine/answers';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { idList } from '../engine/lists';
import { byId } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { keepFile, OWN } from '../engine/uploads';
import { readLink, showLink } from './links';
import { onlinePayment, paymentTypes } from './website';

const address = (name: string) => (name.includes('/') ? name : `${OWN}/uploads/${name}`);

const link: TableRules = { perPage: 100, show: showLink, read: readLink };

const banner: TableRules = {
  ...link,
  read: ({ file_name, ...fields }) => ({
    ...readLink(fields),
    ...(file_name ? { photo: address(file_name), photo_name: file_name } : {}),
  }),
  uploaded: (file) => [file],
};

const bannerGroup: TableRules = {
  sort: '-id',
  perPage: 1000,
  show: (row) => ({ banner_count: row.banners.length, photo_md: row.banners[0]?.photo_url ?? '' }),
  read: (body) => ({
    ...body,
    banners: (body.banners ?? []).map(({ file_name, ...entry }: Row) => ({
      ...entry,
      photo_name: file_name ?? entry.photo_name,
      photo_url: entry.photo_url ?? (file_name ? address(file_name) : ''),
    })),
  }),
};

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

const products = (sent: unknown): Row[] => {
  const list: unknown[] =
    typeof sent === 'string' && sent.startsWith('[')
      ? JSON.parse(sent)
      : Array.isArray(sent)
        ? sent
        : idList(sent);
  return list.map((entry) =>
    typeof entry === 'object' && entry ? (entry as Row) : { product_id: Number(entry), variant_id: null },
  );
};

const collection: TableRules = {
  sort: '-id',
  perPage: 1000,
  show: (row, call) => ({ product_count: row.products.length, products: shown(call, row.products) }),
  read: (body, _call, before) => ({
    ...body,
    products: body.products === undefined ? (before?.products ?? []) : products(body.products),
  }),
};

/** A look book comes as a form with its picture and "products[0][product_id]" fields. */
const saveLookbook = (call: Call) => {
  const fields: Row = {};
  const list: Row[] = [];
  for (const [key, value] of Object.entries(call.body)) {
    const part = /^products\[(\d+)\]\[(\w+)\]$/.exec(key);
    if (part) (list[Number(part[1])] ??= {})[part[2]!] = Number(value) || null;
    else if (key !== 'id') fields[key] = value;
  }
  const photo = call.file ? { photo_md: keepFile(call).url } : {};
  const chosen = list.length
    ? { products: list.filter(Boolean) }
    : fields.products
      ? { products: products(fields.products) }
      : {};
  const known = byId(call, 'mobilelookbook', call.id);
  const row = known
    ? Object.assign(known, fields, photo, chosen)
    : call.db.insert(
        'mobilelookbook',
        { products: [], photo_md: '', ...fields, ...photo, ...chosen },
        call.store,
      );
  return ok({ ...row, ...collection.show!(row, call) });
};

const SECTIONS: Record<string, [table: string, kind: [string, string]]> = {
  BN: ['mobile/banner', ['Banner', 'Banner']],
  LB: ['mobilelookbook', ['Look book', 'Look book']],
  HP: ['mobile/highlight', ['Sorotan produk', 'Highlight']],
  AR: ['articletag', ['Artikel', 'Article']],
};

const section: TableRules = {
  perPage: 100,
  show: (row, call) => {
    const [name, kind] = SECTIONS[row.beranda_id] ?? SECTIONS.BN!;
    return { beranda_name: call.say(...kind), link_name: byId(call, name, row.link_id)?.name ?? '' };
  },
  read: (body, call, before) => ({
    ...body,
    view_order: Number(body.view_order) || before?.view_order || call.rows('mobileberanda').length + 1,
  }),
};

const tag: TableRules = {
  perPage: 1000,
  show: (row, call) => {
    const articles = call
      .rows('article')
      .filter((article) => idList(article.tag_ids).includes(String(row.id)));
    return {
      cover: articles[0]?.photos[0]?.photo_md ?? '',
      article_count: articles.length,
      articles: articles.map(({ id, title, description, created_time, photos }) => ({
        id,
        title,
        summary: description,
        created_time,
        photos,
      })),
    };
  },
};

const counts = (call: Call) => {
  const of = (name: string) => call.rows(name).length;
  return ok({
    theme: call.settings.mobileTheme,
    count: {
      home_section_count: of('mobileberanda'),
      banner_count: of('mobile/banner'),
      navigation_count: of('mobilenav'),
      highlight_count: of('mobile/highlight'),
      setting_count: Object.keys(call.settings.mobileSetting).length,
      lookbook_count: of('mobilelookbook'),
    },
  });
};

export const mobileStore = [
  special('GET /mobile/store/data', counts),
  settings('/mobile/store/theme', 'mobileTheme', {
    saved: (_changed, call) => void (call.settings.mobileTheme.last_update = call.db.now()),
  }),
  special('GET /mobile/store/preview', (call) => {
    const sections = call.rows('mobileberanda').map((row) => ({ ...row, ...section.show!(row, call) }));
    return ok({
      theme: call.settings.mobileTheme,
      navigation: call.rows('mobilenav'),
      beranda: sections,
      url: call.settings.online.link_order,
    });
  }),
  settings('/mobilesetting', 'mobileSetting'),
  table('/mobilenav', link),
  table('/mobilebanner', banner),
  table('/mobile/banner', bannerGroup),
  table('/mobile/highlight', collection),
  table('/mobilelookbook', collection),
  special('POST /mobilelookbook/store', saveLookbook),
  special('POST /mobilelookbook/upload', saveLookbook),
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
