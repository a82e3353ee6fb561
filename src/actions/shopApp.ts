/*
 * Provides the requests behind the menu, banners, payment methods and general settings of the shop
 * app. The first three areas follow one pattern of list, detail, add, edit, delete and sort, and
 * share the option objects defined at the top. A banner's picture is uploaded first, and the
 * `file_name` from that answer then goes into the banner's body. Several endpoint keys, such as
 * those of the menu and the settings, are also used in `shopAppBuilder`, so changing a key's
 * meaning affects both.
 */
import { byBodyStatus, read, readList, readOne, removeByPost, upload, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import type { PaymentMethodBody } from './bodies/payments';
import type { OnlinePaymentMethod } from './onlinePayments';
import type { LinkTarget, SavedLink } from './website';
import { needsStoredFile, type Sorting } from './sharedLists';

// Settings of the original shop app; see shopAppBuilder for its successor.

const saved = { done: 'success' } as const;
/**
 * Used by the three detail reads, which set their own way of reporting a failure. The list reads
 * don't pass it.
 */
const tellsWhy = { fail: 'both' } as const;
/**
 * Sort requests are judged by the status in the response body, unlike the adds and edits, which
 * pass no judge of their own.
 */
const sorted = { done: 'successfully_updated', judge: byBodyStatus } as const;

type ShopAppLinkType = { id: string; link_type_name: string };
export const GET_MOBILE_TYPE_LINK_V1_ACTION = readList<ShopAppLinkType>('GET_TYPE_LINK');

// The menu

export type ShopAppEntry = SavedLink & { id: Id; title: string };
/**
 * Adding and editing an entry send the same fields.
 */
type EntryBody = LinkTarget & { title: string };

export const GET_MOBILE_NAVIGATION_V1_ACTION = readList<ShopAppEntry>('GET_NAVIGATION_MOBILE_STORE');
export const GET_MOBILE_NAVIGATION_V1_DETAIL_ACTION = readOne<ShopAppEntry>(
  'GET_NAVIGATION_DETAIL',
  tellsWhy,
);
export const ADD_MOBILE_NAVIGATION_V1_ACTION = write<unknown, EntryBody>(
  'POST',
  'STORE_NAVIGATION_MOBILE',
  saved,
);
export const EDIT_MOBILE_NAVIGATION_V1_ACTION = write<unknown, EntryBody>(
  'PUT',
  'UPDATE_NAVIGATION_MOBILE',
  saved,
);
/**
 * Deletes by POST, whereas `shopAppBuilder` uses `remove` with this same endpoint key.
 */
export const DELETE_MOBILE_NAVIGATION_V1_ACTION = removeByPost('DELETE_NAVIGATION', saved);
export const SORT_MOBILE_NAVIGATION_V1_ACTION = write<unknown, Sorting>('POST', 'SORTING_NAVIGATION', sorted);

// Banners

export type ShopAppBanner = SavedLink & {
  id: Id;
  title: string;
  photo?: string | null;
  /**
   * May arrive as a flag or a boolean, but `BannerBody` accepts only a flag, so a form filled from
   * this record has to convert it before saving. The same holds for `has_link`.
   */
  published?: Flag | boolean;
  photo_name?: string | null;
  has_link?: Flag | boolean;
};
/**
 * `file_name` is optional, so a banner can be sent without naming a picture.
 */
type BannerBody = LinkTarget & { file_name?: string; title: string; published: Flag; has_link: Flag };
/** An uploaded picture; a banner refers to it by `file_name`. */
export type BannerPhoto = { file_name: string; photo_md: string };

export const GET_MOBILE_BANNER_V1_ACTION = readList<ShopAppBanner>('GET_BANNER_MOBILE_STORE_V1');
export const GET_MOBILE_BANNER_V1_DETAIL_ACTION = readOne<ShopAppBanner>('GET_BANNER_DETAIL_V1', tellsWhy);
/**
 * The result is an array even for one picture. A response whose `data` is an empty array counts as
 * a failure, so after a success there is at least one entry to take `file_name` from.
 */
export const UPLOAD_MOBILE_BANNER_V1_ACTION = upload<BannerPhoto[]>('UPLOAD_FILE', {
  storesNothing: true,
  done: 'modGlobal.success',
  ...needsStoredFile,
});
export const ADD_MOBILE_BANNER_V1_ACTION = write<unknown, BannerBody>('POST', 'STORE_BANNER_MOBILE', saved);
export const EDIT_MOBILE_BANNER_V1_ACTION = write<unknown, BannerBody>('PUT', 'UPDATE_BANNER_V1', saved);
export const DELETE_MOBILE_BANNER_V1_ACTION = removeByPost('DELETE_BANNER_V1', saved);
export const SORT_MOBILE_BANNER_V1_ACTION = write<unknown, Sorting>('POST', 'SORTING_BANNER', sorted);

// Payment methods

type ShopAppPaymentKind = { id: string; name_id: string };

/**
 * Lists the kinds of payment method, while the next action lists payment methods themselves as
 * `OnlinePaymentMethod` records.
 */
export const GET_MOBILE_PAY_METHOD_V1_ACTION = readList<ShopAppPaymentKind>(
  'GET_PAYMENT_METHOD_MOBILE_STORE_V1',
);
export const GET_MOBILE_ONLINE_PAY_V1_ACTION = readList<OnlinePaymentMethod>(
  'GET_PAYMENT_MODE_MOBILE_STORE_V1',
);
export const GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION = readOne<OnlinePaymentMethod>(
  'GET_PAYMENT_METHOD_DETAIL_V1',
  tellsWhy,
);
export const ADD_MOBILE_PAY_METHOD_V1_ACTION = write<unknown, PaymentMethodBody>(
  'POST',
  'STORE_PAYMENT_METHOD_MOBILE',
  saved,
);
export const EDIT_MOBILE_PAY_METHOD_V1_ACTION = write<unknown, PaymentMethodBody>(
  'PUT',
  'UPDATE_PAYMENT_METHOD_V1',
  saved,
);
export const DELETE_MOBILE_PAY_METHOD_V1_ACTION = removeByPost('DELETE_PAYMENT_METHOD_V1', saved);
export const SORT_MOBILE_ONLINE_PAY_V1_ACTION = write<unknown, Sorting>('POST', 'SORTING_PAY_METHOD', sorted);

// Other settings

export type ShopAppSettings = {
  signin_required: Flag;
  blocked_customer_registration: Flag;
  allow_customer_view_stock: Flag;
};
export const GET_MOBILE_SETTING_V1_ACTION = read<ShopAppSettings>('GET_SETTING');
/**
 * Takes all three settings at once. The builder's update on the same endpoint key accepts a
 * partial body instead.
 */
export const EDIT_MOBILE_SETTING_V1_ACTION = write<ShopAppSettings, ShopAppSettings>(
  'PUT',
  'UPDATE_SETTING',
  saved,
);
