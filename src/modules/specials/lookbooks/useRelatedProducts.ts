import { useState } from 'react';
import {
  GET_LOOKBOOKS_DETAIL_ACTION,
  SORT_LOOKBOOKS_ACTION,
  UPDATE_LOOKBOOK_ACTION,
  type LookBookRecord,
  type RelatedProduct,
} from '@/actions/ServiceFacade';
import { pickId, useDebouncedSave, useSingleFlight } from '@/components/SharedComponents';
import { update, type Edits } from '@/services/update';
import type { Id } from '@/state/records';
import { listOver } from '@/utils/merge';

const ORDER_DEBOUNCE = 1500;

const idsOf = (products: readonly RelatedProduct[] = []) => products.map(pickId);
const related = {
  read: (id: Id) => GET_LOOKBOOKS_DETAIL_ACTION(id),
  values: ({ relateds }: LookBookRecord) => ({ ids: idsOf(relateds) }),
};
const saveProducts = update(UPDATE_LOOKBOOK_ACTION, {
  ...related,
  body: ({ ids }, { look_book_group_id, name }) => ({ look_book_group_id, name, relateds: ids.join(',') }),
});
const saveOrder = update(SORT_LOOKBOOKS_ACTION, {
  read: ({ id }: { id: Id }) => related.read(id),
  values: related.values,
  body: ({ ids }, { id }) => ({ id, sorted_ids: ids.map((one) => ({ id: one })) }),
});

/** A look book's products. Changes show at once. Removed and added ones are rolled back if their request fails. */
export function useRelatedProducts(book: LookBookRecord, onSaved: (book?: LookBookRecord) => void) {
  const [optimistic, setOptimistic] = useState<RelatedProduct[]>();
  /** A refused order stays on the screen until the look book is read again. */
  const [refused, setRefused] = useState<{ order: RelatedProduct[]; of: LookBookRecord }>();
  const products = optimistic ?? (refused?.of === book ? refused.order : book.relateds) ?? [];
  const settle = (sent: RelatedProduct[]) => setOptimistic((now) => (now === sent ? undefined : now));
  const order = useDebouncedSave(ORDER_DEBOUNCE);
  const changeTo = (next: RelatedProduct[]): Edits<{ ids: Id[] }> => ({
    over: ({ ids }) => ({ ids: listOver(ids, idsOf(book.relateds), idsOf(next)) }),
  });

  function sort(places: number[]) {
    const next = places.flatMap((place) => products[place] ?? []);
    setOptimistic(next);
    order.put(async () => {
      const { status, data } = await saveOrder(changeTo(next), { id: book.id });
      if (status) onSaved(data);
      else setRefused({ order: next, of: book });
      settle(next);
    });
  }

  function discardOrder() {
    order.drop();
    setOptimistic(undefined);
  }

  const [save] = useSingleFlight(async (next: RelatedProduct[]) => {
    // The new list carries the new order too.
    order.drop();
    setOptimistic(next);
    const { status, data } = await saveProducts(changeTo(next), book.id);
    settle(next);
    if (status) onSaved(data);
  });

  return { products, sort, save, discardOrder };
}
