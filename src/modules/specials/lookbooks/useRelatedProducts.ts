import { useState } from 'react';
import {
  SORT_LOOKBOOKS_ACTION,
  UPDATE_LOOKBOOK_ACTION,
  type LookBookRecord,
  type RelatedProduct,
} from '@/actions/ServiceFacade';
import { pickId, useDebouncedSave, useSingleFlight } from '@/components/SharedComponents';
import { idsOf } from './lookBook';

const ORDER_DEBOUNCE = 1500;

/** A look book's products. Changes show at once. Removed and added ones are rolled back if their request fails. */
export function useRelatedProducts(
  book: LookBookRecord,
  onSaved: (book?: LookBookRecord) => void,
  reloadList?: () => void,
) {
  const [optimistic, setOptimistic] = useState<RelatedProduct[]>();
  /** A refused order stays on the screen until the look book is read again. */
  const [refused, setRefused] = useState<{ order: RelatedProduct[]; of: LookBookRecord }>();
  const products = optimistic ?? (refused?.of === book ? refused.order : book.relateds) ?? [];
  const settle = (sent: RelatedProduct[]) => setOptimistic((now) => (now === sent ? undefined : now));
  const order = useDebouncedSave(ORDER_DEBOUNCE);

  function sort(places: number[]) {
    const next = places.flatMap((place) => products[place] ?? []);
    setOptimistic(next);
    order.put(async () => {
      const sorted_ids = next.map((product) => ({ id: pickId(product) }));
      const { status, data } = await SORT_LOOKBOOKS_ACTION({ id: book.id, sorted_ids });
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
    const { look_book_group_id, name } = book;
    const { status, data } = await UPDATE_LOOKBOOK_ACTION(
      { look_book_group_id, name, relateds: idsOf(next) },
      book.id,
    );
    settle(next);
    if (!status) return;
    onSaved(data);
    reloadList?.();
  });

  return { products, sort, save, discardOrder };
}
