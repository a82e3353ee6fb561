import { toForm, type StoredPicture } from '@/actions/ServiceFacade';
import type { PickedFile } from '@/platform/files';
import { sameId } from '@/utils/values';

/** A stored picture, or a newly picked one. */
export type FormPicture = Partial<StoredPicture> & { media: string };

export type MarketingFields = { title: string; content: string; notes: string; media: FormPicture[] };

const fileOf = ({ media }: FormPicture): PickedFile => ({
  uri: media,
  type: 'image/jpeg',
  name: 'images.jpeg',
});

export const newMaterial = ({ media, ...texts }: MarketingFields) =>
  toForm({
    ...texts,
    ...Object.fromEntries(media.map((picture, place) => [`file[${place}]`, fileOf(picture)])),
  });

/** Lists the current pictures in order, followed by the removed ones. */
export function changedMaterial(
  { media, ...texts }: MarketingFields,
  stored: readonly StoredPicture[] | null = [],
) {
  const removed = (stored ?? []).filter(({ id }) => !media.some((picture) => sameId(picture.id, id)));
  const fields: Parameters<typeof toForm>[0] = { _method: 'PATCH', ...texts };
  [...media, ...removed].forEach((picture, place) => {
    const name = `media[${place}]`;
    if (picture.id === undefined) fields[`${name}[file]`] = fileOf(picture);
    else {
      fields[`${name}[id]`] = picture.id;
      fields[`${name}[status_update]`] = place < media.length ? 0 : 1;
    }
  });
  return toForm(fields);
}
