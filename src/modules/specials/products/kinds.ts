import { SPECIALS } from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import type { ScreenName } from '@/services/NavigationService';
import {
  IcCertification,
  IcCertificationBlue,
  IcChart2,
  IcChart2Blue,
  IcIdea,
  IcIdeaBlue,
  IMG_NO_EMPTY_STOCK,
  IMG_NO_FEATURED,
  IMG_NO_NEW_RELEASE,
  IMG_NO_POPULAR_PRODUCT,
  IMG_NO_PRE_ORDER,
  IMG_NO_RAW_MATERIAL,
  IMG_NO_SALE_PRODUCT,
  type Picture,
} from '@/theme';

export type SpecialKind = typeof SPECIALS.featured & {
  title: TextKey;
  heading: TextKey;
  module: string;
  /** An icon name, or two images: inactive and active. */
  icon: string | [Picture, Picture];
  emptyPicture: Picture;
  form: ScreenName<'SPECIAL_TYPE_NAVIGATOR'>;
  hint: TextKey;
  /** Suggests products only once something is typed. */
  suggestsAfterTyping?: true;
};

export const SPECIAL_KINDS = {
  featured: {
    title: 'featured',
    heading: 'featured',
    module: 'featured',
    icon: [IcIdea, IcIdeaBlue],
    emptyPicture: IMG_NO_FEATURED,
    form: 'FORM_FEATURED_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputFeatured',
    ...SPECIALS.featured,
  },
  latestRelease: {
    title: 'latestRelease',
    heading: 'modSpecialType.newrelease',
    module: 'new_release',
    icon: [IcCertification, IcCertificationBlue],
    emptyPicture: IMG_NO_NEW_RELEASE,
    form: 'FORM_NEW_RELEASE_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputNewRelease',
    ...SPECIALS.latestRelease,
  },
  sale: {
    title: 'saleEngish',
    heading: 'saleProduct',
    module: 'sale',
    icon: 'tag',
    emptyPicture: IMG_NO_SALE_PRODUCT,
    form: 'FORM_SALE_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputSale',
    suggestsAfterTyping: true,
    ...SPECIALS.sale,
  },
  popular: {
    title: 'popular',
    heading: 'popularProduct',
    module: 'popular',
    icon: [IcChart2, IcChart2Blue],
    emptyPicture: IMG_NO_POPULAR_PRODUCT,
    form: 'FORM_POPULAR_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputPopular',
    ...SPECIALS.popular,
  },
  emptyStock: {
    title: 'emptyStock',
    heading: 'modSpecialType.outofstock',
    module: 'out_of_stock',
    icon: 'slash',
    emptyPicture: IMG_NO_EMPTY_STOCK,
    form: 'FORM_OUT_STOCK_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputOutOfStock',
    ...SPECIALS.emptyStock,
  },
  preOrder: {
    title: 'preOrder',
    heading: 'preOrderProduct',
    module: 'pre_order',
    icon: 'calendar',
    emptyPicture: IMG_NO_PRE_ORDER,
    form: 'FORM_PRE_ORDER_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputPreOrder',
    ...SPECIALS.preOrder,
  },
  rawMaterial: {
    title: 'rawMaterial',
    heading: 'modSpecialType.material',
    module: 'raw_material',
    icon: 'droplet',
    emptyPicture: IMG_NO_RAW_MATERIAL,
    form: 'FORM_RAW_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputRawMaterial',
    ...SPECIALS.rawMaterial,
  },
} satisfies Record<string, SpecialKind>;
