import {
  RELOAD_PRODUCT_ACTION,
  SORT_PRODUCT_PHOTO_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { useDebouncedSave } from '@/components/SharedComponents';
import { pinStore } from '@/services/pinStore';

/** Saves the photo order after a debounce, even if the screen closes first. */
export function usePhotoOrder({ id, photos = [] }: ProductRecord, onSaved?: () => void) {
  const waiting = useDebouncedSave(1500);

  async function send(order: readonly number[]) {
    const inStore = pinStore();
    const sorted_ids = order.map((place) => ({ id: photos[place]?.id }));
    const { status } = await SORT_PRODUCT_PHOTO_ACTION({ product_id: id, sorted_ids });
    if (!status) return;
    onSaved?.();
    await inStore(() => RELOAD_PRODUCT_ACTION(id));
  }

  return {
    sort(order: readonly number[]) {
      if (order.every((from, place) => from === place)) waiting.drop();
      else waiting.put(() => send(order));
    },
    /** Flushes the pending save. */
    settle: waiting.settle,
  };
}
