import {
  GET_ARTICLE_MOBILE_STORE_ACTION,
  GET_DETAIL_BANNER_ACTION,
  GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION,
  GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION,
  type PreviewSection,
  type SectionKind,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import type { PreviewItem } from './samples';

type Result = { status: boolean; data: PreviewItem[] };

const READS: Record<SectionKind, (id: Id) => Promise<Result>> = {
  async BN(id) {
    const { status, data } = await GET_DETAIL_BANNER_ACTION(id);
    return { status, data: (data.banners ?? []).map(({ photo_url }) => ({ photo: photo_url })) };
  },
  async HP(id) {
    const { status, data } = await GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION(id);
    return { status, data: (data.products ?? []).map(({ title, image }) => ({ name: title, photo: image })) };
  },
  async LB(id) {
    const { status, data } = await GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION(id);
    return { status, data: [{ name: data.name, photo: data.photo_md }] };
  },
  async AR(id) {
    const { status, data } = await GET_ARTICLE_MOBILE_STORE_ACTION();
    const tag = status ? data.find((one) => sameId(one.id, id)) : undefined;
    const items = (tag?.articles ?? []).map(({ title, photos, created_time }) => ({
      name: title,
      photo: photos?.[0]?.file_name,
      created_time,
    }));
    return { status, data: items };
  },
};

/** Reads the banner group, highlight, look book or article tag that a section points at. */
export const readItems = async ({ beranda_id, link_id }: PreviewSection): Promise<Result> =>
  link_id ? READS[beranda_id](link_id) : { status: true, data: [] };
