import {
  sendForm,
  toForm,
  UPLOAD_MOBILE_BANNER_V1_ACTION,
  type BannerPhoto,
  type ShopAppBanner,
} from '@/actions/ServiceFacade';
import { readLink, useDraft, writeLink, type Link } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';
import type { Flag } from '@/state/records';
import { toFlag } from '@/utils';

type BannerValues = {
  title: string;
  published: Flag;
  has_link: Flag;
  link: Link;
  /** Undefined until a picture is uploaded. */
  photos?: BannerPhoto[];
};

export const bannerValues = (banner: Partial<ShopAppBanner>): BannerValues => ({
  title: banner.title ?? '',
  published: toFlag(banner.published),
  has_link: toFlag(banner.has_link),
  link: readLink(banner),
  photos: banner.photo_name ? [{ file_name: banner.photo_name, photo_md: banner.photo ?? '' }] : undefined,
});

export const bannerBody = ({ photos, title, published, has_link, link }: BannerValues) => ({
  file_name: photos && (photos[0]?.file_name ?? ''),
  title,
  published,
  has_link,
  ...(has_link ? writeLink(link) : {}),
});

/** A banner's draft. Its picture is uploaded as soon as it is picked. */
export function useBannerDraft(banner: Partial<ShopAppBanner> = {}) {
  const draft = useDraft(bannerValues(banner));
  async function send({ path }: PickedPhoto) {
    const file = { uri: path, type: 'image/jpeg', name: 'images.jpeg' };
    const { status, data } = await sendForm(UPLOAD_MOBILE_BANNER_V1_ACTION, toForm({ file }));
    if (status) draft.set({ photos: data });
  }
  return { draft, send, isComplete: draft.values.title !== '' };
}
