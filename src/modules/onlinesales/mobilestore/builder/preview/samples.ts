import type { PreviewSection, SectionKind } from '@/actions/ServiceFacade';
import {
  img_article_1,
  img_article_2,
  img_cupcake_1,
  img_cupcake_2,
  img_cupcake_3,
  img_produk_pilihan_1,
  img_produk_pilihan_2,
  img_produk_pilihan_3,
  img_produk_pilihan_4,
  img_produk_pilihan_5,
  img_produk_pilihan_6,
  img_slider_preview_1,
  img_slider_preview_2,
  img_slider_preview_3,
} from '@/assets/builder';
import type { Id } from '@/state/records';
import type { Picture } from '@/theme';

export type PreviewItem = { name?: string | null; photo?: string | null; created_time?: string | null };

const PICTURES: Record<SectionKind, Picture[]> = {
  BN: [img_slider_preview_1, img_slider_preview_2, img_slider_preview_3],
  HP: [
    img_produk_pilihan_1,
    img_produk_pilihan_2,
    img_produk_pilihan_3,
    img_produk_pilihan_4,
    img_produk_pilihan_5,
    img_produk_pilihan_6,
  ],
  LB: [img_cupcake_1, img_cupcake_2, img_cupcake_3],
  AR: [img_article_1, img_article_2],
};

/** Sorts by `ids`; rows that are not listed go last. */
function inOrder(rows: PreviewSection[], ids: readonly Id[]) {
  if (ids.length === 0) return rows;
  const placeOf = ({ id }: PreviewSection) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return [...rows].sort((a, b) => placeOf(a) - placeOf(b));
}

/** The sections from top to bottom; an empty home page shows one demo section of each kind. */
export function sectionsOf(stored: PreviewSection[], order: readonly Id[] = []) {
  const known = stored.filter(({ beranda_id }) => beranda_id in PICTURES);
  if (known.length > 0) return inOrder(known, order);
  return (['BN', 'HP', 'LB', 'AR'] as const).map((kind): PreviewSection => ({ id: kind, beranda_id: kind }));
}

/** Fills in demo pictures where the store has no content, or an item has no picture. */
export function withSamples(kind: SectionKind, items: PreviewItem[]) {
  const pictures = PICTURES[kind];
  const shown = items.length > 0 ? items : pictures.map((): PreviewItem => ({}));
  return shown.map((item, index) => ({ ...item, photo: item.photo || pictures[index % pictures.length]! }));
}
