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
import type { Picture } from '@/theme';
import { inOrder } from '../home/order';

/** What a section shows, with the pictures of the app itself where the store has none. */
export type Shown = {
  id: PreviewSection['id'];
  kind: SectionKind;
  items: { name?: string; photo: string | Picture; price?: string; created_time?: string }[];
};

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

const sample = (kind: SectionKind): Shown => ({
  id: kind,
  kind,
  items: PICTURES[kind].map((photo) => ({ photo })),
});

/** The home page from top to bottom; one that is still empty shows what it could hold. */
export function sectionsOf(stored: PreviewSection[], order: readonly PreviewSection['id'][] = []): Shown[] {
  if (stored.length === 0) return (['BN', 'HP', 'LB', 'AR'] as const).map(sample);
  const known = stored.filter(({ beranda_id }) => beranda_id in PICTURES);
  return inOrder(known, order).map(({ id, beranda_id: kind, items }) =>
    !items?.length
      ? { ...sample(kind), id }
      : {
          id,
          kind,
          items: items.map((item, index) => ({
            ...item,
            photo: item.photo || PICTURES[kind][index % PICTURES[kind].length]!,
          })),
        },
  );
}
