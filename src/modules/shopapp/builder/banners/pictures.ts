import type { MobileBannerDetail, MobileBannerImage } from '@/actions/ServiceFacade';
import { EXTERNAL_LINK } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';
import { isOn } from '@/utils';

export const MOST_PICTURES = 8;

/** A picture of the group that is being edited. */
export type BannerPicture = Pick<MobileBannerImage, 'has_link' | 'link_type_id' | 'link_url'> & {
  /** Tells the pictures of the form apart. */
  id: number;
  file_name: string;
  image: string;
};

/** One of them in its own dialog: a new one has no id yet, but a photo. */
export type BannerImageDraft = Partial<BannerPicture> & { photo?: PickedPhoto };

export const picturesOf = (group?: MobileBannerDetail): BannerPicture[] =>
  (group?.banners ?? []).map(({ photo_name, photo_url, has_link, link_type_id, link_url }, index) => ({
    id: index + 1,
    has_link,
    link_type_id,
    link_url,
    file_name: photo_name,
    image: photo_url,
  }));

/** In the place of the one with its id, or at the end. */
export function putPicture(pictures: BannerPicture[], put: Omit<BannerPicture, 'id'>, id?: number) {
  if (id !== undefined) return pictures.map((one) => (one.id === id ? { ...put, id } : one));
  return [...pictures, { ...put, id: 1 + Math.max(0, ...pictures.map((one) => one.id)) }];
}

/** Where the picture leads: outside, unless it has led elsewhere before and was left so. */
export function linkOf(draft: BannerImageDraft, isLinked: boolean, link_url: string) {
  if (!isLinked) return { has_link: 0, link_url } as const;
  const isSame = isOn(draft.has_link) && link_url === (draft.link_url ?? '');
  return { has_link: 1, link_type_id: (isSame && draft.link_type_id) || EXTERNAL_LINK, link_url } as const;
}

/** As the service takes them; it asks for a title that nobody sees. */
export const bannersOf = (pictures: BannerPicture[]) =>
  pictures.map(({ id: _id, image: _image, ...picture }) => ({ title: 'titledummy', ...picture }));
