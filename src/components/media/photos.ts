import type { ProductPhoto } from '@/actions/bodies/products';
import type { PickedPhoto } from '@/platform/media';
import { pinStore } from '@/services/pinStore';
import { createState } from '@/utils/createState';
import { sameId } from '@/utils/values';

/** A photo that is stored, uploading, or whose upload failed. */
export type StripPhoto = {
  id: string;
  stored?: ProductPhoto;
  /** The picked image's local URI. */
  stage_uri?: string;
  picked?: PickedPhoto;
  hasFailed?: boolean;
};

export type SendPhoto = (picked: PickedPhoto) => Promise<ProductPhoto | undefined>;

/** A photo may get another id when it is saved with its record. */
const find = (photos: readonly ProductPhoto[], { id, photo_md }: ProductPhoto) =>
  photos.find((one) => sameId(one.id, id) || (one.photo_md !== '' && one.photo_md === photo_md));

/**
 * A form's photo store. Each photo is uploaded as soon as it is picked, in parallel. `onLost` receives a
 * photo that was removed before its upload finished.
 */
export function createPhotos(
  stored: readonly ProductPhoto[],
  send: SendPhoto,
  onLost?: (photo: ProductPhoto) => void,
) {
  const photos = createState<StripPhoto[]>(
    stored.map((photo) => ({ id: `stored ${photo.id}`, stored: photo })),
  );
  let count = 0;
  const uploads = new Set<Promise<void>>();

  /** Does nothing for a photo that has been removed meanwhile. */
  const put = (id: string, change: Partial<StripPhoto>) =>
    photos.set(photos.get().map((photo) => (photo.id === id ? { ...photo, ...change } : photo)));

  const uploaded = () => photos.get().flatMap((photo) => photo.stored ?? []);

  async function upload({ id, picked }: StripPhoto) {
    put(id, { hasFailed: false });
    const inStore = pinStore();
    const uploaded = picked && (await send(picked));
    if (uploaded && !photos.get().some((photo) => photo.id === id)) inStore(() => onLost?.(uploaded));
    put(id, uploaded ? { stored: uploaded } : { hasFailed: true });
  }

  function start(photo: StripPhoto) {
    const running = upload(photo).finally(() => uploads.delete(running));
    uploads.add(running);
  }

  return {
    get: photos.get,
    subscribe: photos.subscribe,
    add(picked: PickedPhoto) {
      count += 1;
      const photo = { id: `picked ${count}`, stage_uri: picked.path, picked };
      photos.set([...photos.get(), photo]);
      start(photo);
    },
    retry: start,
    /** Returns an undo function. */
    remove(id: string) {
      const place = photos.get().findIndex((photo) => photo.id === id);
      const removed = photos.get().slice(place, place + 1);
      photos.set(photos.get().filter((photo) => photo.id !== id));
      return () => {
        const others = photos.get();
        photos.set([...others.slice(0, place), ...removed, ...others.slice(place)]);
      };
    },
    /** `order` lists the photos' previous indexes. Returns an undo function. */
    sort(order: readonly number[]) {
      const before = new Map(photos.get().map(({ id }, place) => [id, place]));
      photos.set(order.flatMap((place) => photos.get()[place] ?? []));
      const placeOf = ({ id }: StripPhoto) => before.get(id) ?? photos.get().length;
      return () => photos.set([...photos.get()].sort((a, b) => placeOf(a) - placeOf(b)));
    },
    /**
     * Waits for running uploads and returns the uploaded photos, or undefined if one fails meanwhile. Earlier
     * failures, which the user has seen, are skipped.
     */
    async stored() {
      const failedBefore = photos.get().filter(({ hasFailed }) => hasFailed);
      while (uploads.size) await Promise.all(uploads);
      if (photos.get().some((photo) => photo.hasFailed && !failedBefore.includes(photo))) return undefined;
      return uploaded();
    },
    /** The user's changes on top of a newer version of the stored list. */
    over(latest: readonly ProductPhoto[] = []) {
      const mine = uploaded().flatMap((photo) => find(latest, photo) ?? (find(stored, photo) ? [] : photo));
      const others = latest.filter((photo) => !find(stored, photo) && !mine.includes(photo));
      return [...mine, ...others];
    },
  };
}

/** Whether a photo was added, removed or moved. */
export const havePhotosChanged = (photos: readonly StripPhoto[], stored: readonly ProductPhoto[]) =>
  photos.length !== stored.length ||
  photos.some((photo, place) => !sameId(photo.stored?.id, stored[place]?.id));

export type PhotoList = ReturnType<typeof createPhotos>;
