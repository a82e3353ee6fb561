import type { ProductPhoto } from '@/actions/products';
import { sameId } from '@/utils/values';

/** A photo of a product: stored, on its way, or left behind by a failed upload. */
export type StripPhoto = {
  id: string;
  stored?: ProductPhoto;
  /** Where the picked image lies on the device. */
  stage_uri?: string;
  hasFailed?: boolean;
};

type Send = (path: string) => Promise<ProductPhoto | undefined>;

/** The photos of a form. Each goes to the service as soon as it is picked; uploads run side by side. */
export function createPhotos(stored: readonly ProductPhoto[], send: Send) {
  let photos: StripPhoto[] = stored.map((photo) => ({ id: `stored ${photo.id}`, stored: photo }));
  let picked = 0;
  const uploads = new Set<Promise<void>>();
  const listeners = new Set<() => void>();

  function set(next: StripPhoto[]) {
    photos = next;
    listeners.forEach((listener) => listener());
  }
  /** A photo that was removed in the meantime stays away. */
  const put = (id: string, change: Partial<StripPhoto>) =>
    set(photos.map((photo) => (photo.id === id ? { ...photo, ...change } : photo)));

  async function upload({ id, stage_uri = '' }: StripPhoto) {
    put(id, { hasFailed: false });
    const answer = await send(stage_uri);
    put(id, answer ? { stored: answer } : { hasFailed: true });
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
    add(path: string) {
      picked += 1;
      const photo = { id: `picked ${picked}`, stage_uri: path };
      set([...photos, photo]);
      start(photo);
    },
    retry: start,
    remove: (id: string) => set(photos.filter((photo) => photo.id !== id)),
    /** Takes the places that the photos had before. */
    sort: (order: readonly number[]) => set(order.flatMap((place) => photos[place] ?? [])),
    /** What the service has, once no upload is on its way. */
    async stored() {
      while (uploads.size) await Promise.all(uploads);
      return photos.flatMap((photo) => photo.stored ?? []);
    },
  };
}

/** Whether a photo was added, taken away or moved. */
export const isOther = (photos: readonly StripPhoto[], stored: readonly ProductPhoto[] = []) =>
  photos.length !== stored.length ||
  photos.some((photo, place) => !sameId(photo.stored?.id, stored[place]?.id));

export type Photos = ReturnType<typeof createPhotos>;
