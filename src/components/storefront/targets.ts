/*
 * Tells a link picker where to look up the things a link can point to, keyed by the link types
 * that have a target. There is one table for the web shop and one for the shop app, each pairing
 * text keys with a read function and its sorting or query. The web shop's group and collection
 * reads go through `lowest`, which flattens parents into their children, while the app's reads are
 * used as they are. Rows from different reads share the loose `TargetRow` shape, and `nameOf`
 * turns a row into its label.
 */
import { GET_COLLECTIONS_ACTION } from '@/actions/collections';
import { GET_PRODUCT_VARIANT_ONLY_ACTION } from '@/actions/productParts';
import { GET_PRODUCT_COLLECTION_ACTION, GET_PRODUCTS_GROUP_ACTION, type Branching } from '@/actions/products';
import { GET_ARTICLE_TAGS_ACTION, GET_PAGES_ACTION } from '@/actions/websiteContent';
import type { TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import type { Id } from '@/state/records';
import { isOn } from '@/utils/values';
import type { TargetType } from './links';

/**
 * Some rows are labelled by `name` and others by `title`, so both are optional; read the label
 * through `nameOf`.
 */
export type TargetRow = { id: Id; name?: string; title?: string };

type Read = (query: ListQuery) => Promise<ListResult<TargetRow>>;
type Target = { title: TextKey; read: Read; query: ListQuery };

/** Replaces each parent group with its children, since shoppers can't open a parent itself. */
const lowest =
  (read: (query: ListQuery) => Promise<ListResult<Branching>>): Read =>
  async (query) => {
    const result = await read(query);
    // The first pass keeps rows whose `with_children` is on, the second the rest, so every row
    // lands in exactly one list.
    const [groups, single] = [true, false].map((isGroup) =>
      result.data.filter((row) => isOn(row.with_children) === isGroup),
    ) as [Branching[], Branching[]];
    // Children come first, then single rows: group A with A1 and A2, single B and group C with C1
    // give A1, A2, C1, B. Only one level is opened, a group without `children` adds nothing, and
    // the other fields of the result still describe the rows as read.
    return { ...result, data: [...groups.flatMap(({ children = [] }) => children), ...single] };
  };

const byName = { sort_column: 'name', sort_type: 'asc' };

/** The lookup for each link type's targets. */
export const TARGETS: Record<TargetType, Target> = {
  PGR: { title: 'category', read: lowest(GET_PRODUCTS_GROUP_ACTION), query: { search: '' } },
  PCL: {
    title: 'collection',
    read: lowest(GET_PRODUCT_COLLECTION_ACTION),
    query: { ...byName, per_page: 1000 },
  },
  PRD: { title: 'product', read: GET_PRODUCT_VARIANT_ONLY_ACTION, query: { search: '' } },
  PAG: { title: 'webPage', read: GET_PAGES_ACTION, query: { search: '' } },
  ATT: { title: 'article', read: GET_ARTICLE_TAGS_ACTION, query: { ...byName, search: '' } },
};

/** The shop app can't open a single product. */
export type AppTargetType = Exclude<TargetType, 'PRD'>;
type AppTarget = { title: TextKey; choose: TextKey; read: Read; order?: ListQuery };

/** The lookups for the shop app, which can open parent groups too. */
export const APP_TARGETS: Record<AppTargetType, AppTarget> = {
  PGR: {
    title: 'modGlobal.groupProd',
    choose: 'modGlobal.chooseGroupProd',
    read: GET_PRODUCTS_GROUP_ACTION,
  },
  PCL: {
    title: 'modGlobal.collection',
    choose: 'modGlobal.chooseCollection',
    read: GET_COLLECTIONS_ACTION,
  },
  PAG: {
    title: 'modSite.webPage',
    choose: 'modGlobal.chooseWebPage',
    read: GET_PAGES_ACTION,
    order: { sort_column: 'title', sort_type: 'asc' },
  },
  ATT: { title: 'modSite.tag', choose: 'modSite.chooseTag', read: GET_ARTICLE_TAGS_ACTION },
};

/**
 * An empty `name` counts as a name; only a null or undefined one falls back to `title`.
 */
export const nameOf = ({ name, title }: TargetRow) => name ?? title ?? '';
