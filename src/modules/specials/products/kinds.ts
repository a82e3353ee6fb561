import {
  ADD_FEATURED_SPECIAL_ACTION,
  ADD_NEW_RELEASE_SPECIAL_ACTION,
  ADD_OUT_STOCK_SPECIAL_ACTION,
  ADD_POPULAR_SPECIAL_ACTION,
  ADD_PRE_ORDER_SPECIAL_ACTION,
  ADD_RAW_SPECIAL_ACTION,
  ADD_SALE_SPECIAL_ACTION,
  DELETE_FEATURED_SPECIAL_ACTION,
  DELETE_NEW_RELEASE_SPECIAL_ACTION,
  DELETE_OUT_STOCK_SPECIAL_ACTION,
  DELETE_POPULAR_SPECIAL_ACTION,
  DELETE_PRE_ORDER_SPECIAL_ACTION,
  DELETE_RAW_SPECIAL_ACTION,
  DELETE_SALE_SPECIAL_ACTION,
  GET_FEATURED_SPECIAL_ACTION,
  GET_NEW_RELEASE_SPECIAL_ACTION,
  GET_OUT_STOCK_SPECIAL_ACTION,
  GET_POPULAR_SPECIAL_ACTION,
  GET_PRE_ORDER_SPECIAL_ACTION,
  GET_RAW_SPECIAL_ACTION,
  GET_SALE_SPECIAL_ACTION,
  GET_SEARCH_FEATURED_SPECIAL_ACTION,
  GET_SEARCH_NEW_RELEASE_SPECIAL_ACTION,
  GET_SEARCH_OUT_STOCK_SPECIAL_ACTION,
  GET_SEARCH_POPULAR_SPECIAL_ACTION,
  GET_SEARCH_PRE_ORDER_SPECIAL_ACTION,
  GET_SEARCH_RAW_SPECIAL_ACTION,
  GET_SEARCH_SALE_SPECIAL_ACTION,
} from '@/actions/ServiceFacade';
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

export type SpecialKind = {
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
  list: typeof GET_FEATURED_SPECIAL_ACTION;
  search: typeof GET_SEARCH_FEATURED_SPECIAL_ACTION;
  add: typeof ADD_FEATURED_SPECIAL_ACTION;
  remove: typeof DELETE_FEATURED_SPECIAL_ACTION;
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
    list: GET_FEATURED_SPECIAL_ACTION,
    search: GET_SEARCH_FEATURED_SPECIAL_ACTION,
    add: ADD_FEATURED_SPECIAL_ACTION,
    remove: DELETE_FEATURED_SPECIAL_ACTION,
  },
  latestRelease: {
    title: 'latestRelease',
    heading: 'modSpecialType.newrelease',
    module: 'new_release',
    icon: [IcCertification, IcCertificationBlue],
    emptyPicture: IMG_NO_NEW_RELEASE,
    form: 'FORM_NEW_RELEASE_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputNewRelease',
    list: GET_NEW_RELEASE_SPECIAL_ACTION,
    search: GET_SEARCH_NEW_RELEASE_SPECIAL_ACTION,
    add: ADD_NEW_RELEASE_SPECIAL_ACTION,
    remove: DELETE_NEW_RELEASE_SPECIAL_ACTION,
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
    list: GET_SALE_SPECIAL_ACTION,
    search: GET_SEARCH_SALE_SPECIAL_ACTION,
    add: ADD_SALE_SPECIAL_ACTION,
    remove: DELETE_SALE_SPECIAL_ACTION,
  },
  popular: {
    title: 'popular',
    heading: 'popularProduct',
    module: 'popular',
    icon: [IcChart2, IcChart2Blue],
    emptyPicture: IMG_NO_POPULAR_PRODUCT,
    form: 'FORM_POPULAR_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputPopular',
    list: GET_POPULAR_SPECIAL_ACTION,
    search: GET_SEARCH_POPULAR_SPECIAL_ACTION,
    add: ADD_POPULAR_SPECIAL_ACTION,
    remove: DELETE_POPULAR_SPECIAL_ACTION,
  },
  emptyStock: {
    title: 'emptyStock',
    heading: 'modSpecialType.outofstock',
    module: 'out_of_stock',
    icon: 'slash',
    emptyPicture: IMG_NO_EMPTY_STOCK,
    form: 'FORM_OUT_STOCK_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputOutOfStock',
    list: GET_OUT_STOCK_SPECIAL_ACTION,
    search: GET_SEARCH_OUT_STOCK_SPECIAL_ACTION,
    add: ADD_OUT_STOCK_SPECIAL_ACTION,
    remove: DELETE_OUT_STOCK_SPECIAL_ACTION,
  },
  preOrder: {
    title: 'preOrder',
    heading: 'preOrderProduct',
    module: 'pre_order',
    icon: 'calendar',
    emptyPicture: IMG_NO_PRE_ORDER,
    form: 'FORM_PRE_ORDER_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputPreOrder',
    list: GET_PRE_ORDER_SPECIAL_ACTION,
    search: GET_SEARCH_PRE_ORDER_SPECIAL_ACTION,
    add: ADD_PRE_ORDER_SPECIAL_ACTION,
    remove: DELETE_PRE_ORDER_SPECIAL_ACTION,
  },
  rawMaterial: {
    title: 'rawMaterial',
    heading: 'modSpecialType.material',
    module: 'raw_material',
    icon: 'droplet',
    emptyPicture: IMG_NO_RAW_MATERIAL,
    form: 'FORM_RAW_SPECIAL_SCREEN',
    hint: 'modSpecialType.productInputRawMaterial',
    list: GET_RAW_SPECIAL_ACTION,
    search: GET_SEARCH_RAW_SPECIAL_ACTION,
    add: ADD_RAW_SPECIAL_ACTION,
    remove: DELETE_RAW_SPECIAL_ACTION,
  },
} satisfies Record<string, SpecialKind>;
