import type { MobileBannerDetail, MobileBannerImage } from '@/actions/ServiceFacade';
import { EXTERNAL_LINK } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';
import { isOn, toFlag } from '@/utils';

export const MAX_PICTURES = 8;

export type BannerPicture = Pick<MobileBannerImage, 'has_link' | 'link_type_id' | 'link_url'> & {
  /** The file with which it began; another one may have replaced that since. */
  id: string;
  file_name: string;
  image: string;
};

/** A picture in its edit dialog; a new one has a photo but no id yet. */
export type BannerImageDraft = Partial<BannerPicture> & { photo?: PickedPhoto };

export const groupValues = (group?: MobileBannerDetail) => ({
  name: group?.name ?? '',
  pictures: (group?.banners ?? []).map(
    ({ photo_name, photo_url, has_link, link_type_id, link_url }): BannerPicture => ({
      id: photo_name,
      has_link: toFlag(has_link),
      // A picture without a link is sent without a type too.
      link_type_id: link_type_id ?? undefined,
      link_url,
      file_name: photo_name,
      image: photo_url,
    }),
  ),
});

/** Replaces the picture with that id, or appends a new one. */
export const putPicture = (pictures: BannerPicture[], put: Omit<BannerPicture, 'id'>, id?: string) =>
  id === undefined
    ? [...pictures, { ...put, id: put.file_name }]
    : pictures.map((one) => (one.id === id ? { ...put, id } : one));

/** The link is external, unless the picture had another link type and the URL is unchanged. */
export function linkOf(draft: BannerImageDraft, isLinked: boolean, link_url: string) {
  if (!isLinked) return { has_link: 0, link_url } as const;
  const isSame = isOn(draft.has_link) && link_url === (draft.link_url ?? '');
  return { has_link: 1, link_type_id: (isSame && draft.link_type_id) || EXTERNAL_LINK, link_url } as const;
}

/** The service requires a title, which is never shown. */
export const groupBody = ({ name, pictures }: ReturnType<typeof groupValues>) => ({
  name,
  banners: pictures.map(({ id: _id, image: _image, ...picture }) => ({ title: 'titledummy', ...picture })),
});
