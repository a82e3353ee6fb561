import {
  GET_PRODUCT_PHOTOS_ACTION,
  SORT_PRODUCT_PHOTO_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { dragged, sorting, useDebouncedSave } from '@/components/SharedComponents';

/** Saves the photo order after a debounce, even if the screen closes first. */
export function usePhotoOrder({ id, photos = [] }: ProductRecord) {
  const waiting = useDebouncedSave(1500);
  const saveOrder = sorting(
    SORT_PRODUCT_PHOTO_ACTION,
    () => GET_PRODUCT_PHOTOS_ACTION({ product_id: id }),
    (sorted_ids) => ({ product_id: id, sorted_ids }),
  );

  return {
    sort(order: readonly number[]) {
      const sorted = order.flatMap((place) => photos[place] ?? []);
      if (order.every((from, place) => from === place)) waiting.drop();
      else waiting.put(() => saveOrder(dragged(photos, sorted)));
    },
    /** Flushes the pending save. */
    settle: waiting.settle,
  };
}
