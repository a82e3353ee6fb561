import type { MobileBannerDetail, MobileBannerImage } from '@/actions/ServiceFacade';
import { EXTERNAL_LINK } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';
import { isOn } from '@/utils';

export const MAX_PICTURES = 8;

export type BannerPicture = Pick<MobileBannerImage, 'has_link' | 'link_type_id' | 'link_url'> & {
  /** A local key, unique within the form. */
  id: number;
  file_name: string;
  image: string;
};

/** A picture in its edit dialog; a new one has a photo but no id yet. */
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

/** Replaces the picture with that id, or appends a new one. */
export function putPicture(pictures: BannerPicture[], put: Omit<BannerPicture, 'id'>, id?: number) {
  if (id !== undefined) return pictures.map((one) => (one.id === id ? { ...put, id } : one));
  return [...pictures, { ...put, id: 1 + Math.max(0, ...pictures.map((one) => one.id)) }];
}

/** The link is external, unless the picture had another link type and the URL is unchanged. */
export function linkOf(draft: BannerImageDraft, isLinked: boolean, link_url: string) {
  if (!isLinked) return { has_link: 0, link_url } as const;
  const isSame = isOn(draft.has_link) && link_url === (draft.link_url ?? '');
  return { has_link: 1, link_type_id: (isSame && draft.link_type_id) || EXTERNAL_LINK, link_url } as const;
}

/** The request format. The service requires a title, which is never shown. */
export const bannersOf = (pictures: BannerPicture[]) =>
  pictures.map(({ id: _id, image: _image, ...picture }) => ({ title: 'titledummy', ...picture }));
