import type { GrabFoodActivationRecord, GrabFoodDocument, GrabFoodSubmission } from '@/actions/ServiceFacade';
import type { Region } from '@/components/SharedComponents';
import type { Id } from '@/state/records';

export type DocumentPhotos = { [Photo in GrabFoodDocument]?: string | null };

/** The part of the submission that comes from the form. */
export type Answers = Omit<
  GrabFoodSubmission,
  'thirdparty_service_item_id' | 'is_existing_grab' | 'activation_id' | 'store_id' | 'documents'
> & { photos: DocumentPhotos };

export type FormProps = {
  /** The rejected application, for prefilling the form. */
  earlier?: GrabFoodActivationRecord;
  onSend: (answers: Answers) => Promise<{ status: boolean }>;
};

type Owner = {
  storeName: string;
  ownerName: string;
  email: string;
  phone: string;
  address: string;
  region: Region;
  village: string;
  postalCode: string;
  rt: string;
  rw: string;
};

/** In request order; the first is only for stores that already have a GrabFood account. */
const PHOTOS: GrabFoodDocument[] = [
  'thumbnail_merc_acc_app_capture',
  'thumbnail_ktp',
  'thumbnail_selfie_with_ktp',
  'thumbnail_front_look_store',
  'thumbnail_look_inside_store',
  'thumbnail_sampul_tabungan',
  'thumbnail_logo',
  'thumbnail_menu_1',
  'thumbnail_signature_product',
];
export const NEW_STORE_PHOTOS = PHOTOS.slice(1);

/** Sent, and given back, in place of a missing photo. */
const NONE = 'default';

export const photosOf = (earlier?: DocumentPhotos | null): DocumentPhotos =>
  Object.fromEntries(PHOTOS.map((name) => [name, earlier?.[name] === NONE ? undefined : earlier?.[name]]));

export const documentsOf = (photos: DocumentPhotos, storeLogo?: string | null) =>
  Object.fromEntries(
    PHOTOS.map((name) => [name, photos[name] || (name === 'thumbnail_logo' && storeLogo) || NONE]),
  ) as Record<GrabFoodDocument, string>;

/** A store may have several e-mail addresses, but an application has one. */
export const firstEmail = (emails?: string | null) => (emails ?? '').split(',')[0]!.trim();

const textOf = (value?: string | number | null) => (value == null ? '' : String(value));
const placeOf = (id?: Id | null, name?: string | null) => (id ? { id, value: name ?? '' } : undefined);

/** Prefills from the earlier application, or else from the store's info. */
export function ownerOf(
  earlier: GrabFoodActivationRecord | undefined,
  known: { email?: string | null; phone_1?: string | null },
): Owner {
  const owner = earlier?.document?.owner;
  const place = earlier?.document?.store_address ?? {};
  return {
    storeName: owner?.store_name ?? '',
    ownerName: owner?.owner_name ?? '',
    email: firstEmail(earlier ? owner?.email : known.email),
    phone: (earlier ? owner?.owner_phone_number : known.phone_1) ?? '',
    address: place.address ?? '',
    region: {
      province: placeOf(place.province_id, place.province_name),
      city: placeOf(place.city_id, place.city_name),
      district: placeOf(place.district_id, place.district_name),
    },
    village: textOf(place.village),
    postalCode: textOf(place.postal_code),
    rt: textOf(place.rt),
    rw: textOf(place.rw),
  };
}

export const isAddressComplete = ({ address, region, village, postalCode, rt, rw }: Owner) =>
  Boolean(address && region.province && region.city && region.district && village && postalCode && rt && rw);
