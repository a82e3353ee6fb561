import type { ProductPhoto } from '@/actions/products';
import type { PickedPhoto } from '@/platform/media';
import { pinStore } from '@/services/storeScope';
import { sameId } from '@/utils/values';

/** A photo of a product: stored, on its way, or left behind by a failed upload. */
export type StripPhoto = {
  id: string;
  stored?: ProductPhoto;
  /** Where the picked image lies on the device. */
  stage_uri?: string;
  picked?: PickedPhoto;
  hasFailed?: boolean;
};

export type SendPhoto = (picked: PickedPhoto) => Promise<ProductPhoto | undefined>;

/**
 * The photos of a form. Each goes to the service as soon as it is picked; uploads run side by side. `onLost` gets a
 * photo that was taken away before the service had it.
 */
export function createPhotos(
  stored: readonly ProductPhoto[],
  send: SendPhoto,
  onLost?: (photo: ProductPhoto) => void,
) {
  let photos: StripPhoto[] = stored.map((photo) => ({ id: `stored ${photo.id}`, stored: photo }));
  let count = 0;
  const uploads = new Set<Promise<void>>();
  const listeners = new Set<() => void>();

  function set(next: StripPhoto[]) {
    photos = next;
    listeners.forEach((listener) => listener());
  }
  /** A photo that was removed in the meantime stays away. */
  const put = (id: string, change: Partial<StripPhoto>) =>
    set(photos.map((photo) => (photo.id === id ? { ...photo, ...change } : photo)));

  async function upload({ id, picked }: StripPhoto) {
    put(id, { hasFailed: false });
    const inStore = pinStore();
    const uploaded = picked && (await send(picked));
    if (uploaded && !photos.some((photo) => photo.id === id)) inStore(() => onLost?.(uploaded));
    put(id, uploaded ? { stored: uploaded } : { hasFailed: true });
  }

  function start(photo: StripPhoto) {
    const running = upload(photo).finally(() => uploads.delete(running));
    uploads.add(running);
  }

  return {
    get: () => photos,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    add(picked: PickedPhoto) {
      count += 1;
      const photo = { id: `picked ${count}`, stage_uri: picked.path, picked };
      set([...photos, photo]);
      start(photo);
    },
    retry: start,
    /** Gives what puts it back. */
    remove(id: string) {
      const place = photos.findIndex((photo) => photo.id === id);
      const removed = photos.slice(place, place + 1);
      set(photos.filter((photo) => photo.id !== id));
      return () => set([...photos.slice(0, place), ...removed, ...photos.slice(place)]);
    },
    /** Takes the places that the photos had before; gives what goes back to the order of now. */
    sort(order: readonly number[]) {
      const before = new Map(photos.map(({ id }, place) => [id, place]));
      set(order.flatMap((place) => photos[place] ?? []));
      const placeOf = ({ id }: StripPhoto) => before.get(id) ?? photos.length;
      return () => set([...photos].sort((a, b) => placeOf(a) - placeOf(b)));
    },
    /**
     * The uploaded photos, once no upload is running. Undefined when one fails during the wait; one that had failed
     * before, in view of the user, is left out.
     */
    async stored() {
      const failedBefore = photos.filter(({ hasFailed }) => hasFailed);
      while (uploads.size) await Promise.all(uploads);
      if (photos.some((photo) => photo.hasFailed && !failedBefore.includes(photo))) return undefined;
      return photos.flatMap((photo) => photo.stored ?? []);
    },
  };
}

/** Whether a photo was added, taken away or moved. */
export const isOther = (photos: readonly StripPhoto[], stored: readonly ProductPhoto[] = []) =>
  photos.length !== stored.length ||
  photos.some((photo, place) => !sameId(photo.stored?.id, stored[place]?.id));

export type PhotoList = ReturnType<typeof createPhotos>;
