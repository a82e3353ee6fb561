import type {
  LookBookBody,
  LookBookGroupRecord,
  LookBookRecord,
  RelatedProduct,
} from '@/actions/ServiceFacade';
import { pickId } from '@/components/SharedComponents';
import type { Flag } from '@/state/records';
import { isOn } from '@/utils';

/** `group` is a name, and may be a new one. */
export type LookBookValues = { name: string; group: string; published: Flag };

export const lookBookValues = (book: Partial<LookBookRecord>): LookBookValues => ({
  name: book.name ?? '',
  group: book.group_name ?? '',
  published: isOn(book.published) ? 1 : 0,
});

/** An unchanged group keeps its id, even if the groups failed to load. */
export function lookBookBody(
  { name, group, published }: LookBookValues,
  groups: readonly LookBookGroupRecord[],
  stored: Partial<LookBookRecord> = {},
): LookBookBody {
  const isSame = group === (stored.group_name ?? '');
  const known = groups.find((one) => one.name === group)?.id;
  return {
    name,
    published,
    look_book_group_id: (isSame ? stored.look_book_group_id : known) ?? group,
  };
}

export const idsOf = (products: readonly RelatedProduct[]) => products.map(pickId).join(',');

export const productsBy = (search_text: string) => ({
  search_column: 'name',
  search_text,
  sort_column: 'name',
  sort_type: 'desc',
});
