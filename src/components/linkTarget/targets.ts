import { GET_PRODUCT_VARIANT_ONLY_ACTION } from '@/actions/productParts';
import { GET_PRODUCT_COLLECTION_ACTION, GET_PRODUCTS_GROUP_ACTION, type Branching } from '@/actions/products';
import { GET_ARTICLE_TAGS_ACTION, GET_PAGES_ACTION } from '@/actions/websiteContent';
import type { TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import type { Id } from '@/state/records';
import { isOn } from '@/utils/values';
import type { TargetType } from './links';

/** A record that a link can lead to. */
export type TargetRow = { id: Id; name?: string; title?: string };

type Target = {
  title: TextKey;
  read: (query: ListQuery) => Promise<ListResult<TargetRow>>;
  query: ListQuery;
};

/** Shoppers open what lies below a group, and not the group itself. */
const lowest =
  (read: (query: ListQuery) => Promise<ListResult<Branching>>): Target['read'] =>
  async (query) => {
    const result = await read(query);
    const [groups, single] = [true, false].map((isGroup) =>
      result.data.filter((row) => isOn(row.with_children) === isGroup),
    ) as [Branching[], Branching[]];
    return { ...result, data: [...groups.flatMap(({ children = [] }) => children), ...single] };
  };

const byName = { sort_column: 'name', sort_type: 'asc' };

/** Where the targets of each kind of link are found. */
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

export const nameOf = ({ name, title }: TargetRow) => name ?? title ?? '';
