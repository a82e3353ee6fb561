import { config, type EwalletSubmission } from '@/actions/ServiceFacade';
import { INDONESIA, regionOf, type Region } from '@/components/SharedComponents';
import type { MapPoint } from '@/platform/ui/mapTypes';
import type { Id } from '@/state/records';
import { tryParseInt } from '@/utils';
import { noAccount, type Account } from '../AccountFields';
import type { Outlet } from './outlets';
import { hasPhoneNumber } from './phoneNumber';

export type Photo = string | null;

export const noOwner = {
  photoId: null as Photo,
  photoTax: null as Photo,
  name: '',
  email: '',
  phoneNumber: '',
  idNo: '',
  taxIdNo: '',
  addressAsId: '',
  addressAsTax: '',
  district: '',
  subDistrict: '',
  neighborAssociation: '',
  citizenAssociation: '',
};
export type WalletOwner = typeof noOwner;

/** The documents required of a business entity. */
export const PAPERS = [
  'photoBusinessNpwp',
  'photoMenkumham',
  'photoAktaPendirian',
  'photoAktaPerubahan',
  'photoSiupTdpNib',
] as const;

export type OutletData = Account & {
  photoCompany: Photo;
  businessType: { id: Id; value: string } | null;
  urlId: string | null;
  statusLocationBusiness: number;
  address: string;
  region: Region;
  village: string;
  postalCode: string;
  point?: MapPoint;
  photoSavingAccount: Photo;
} & Record<(typeof PAPERS)[number], Photo>;

export function dataOf(outlet: Outlet): OutletData {
  const latitude = Number(outlet.location_lat) || 0;
  const longitude = Number(outlet.location_lon) || 0;
  return {
    ...noAccount,
    photoCompany: null,
    businessType: null,
    urlId: outlet.url_id ? `${outlet.url_id}.${config.settings.shopDomain}` : null,
    statusLocationBusiness: tryParseInt(outlet.status_location_business),
    address: outlet.address ?? '',
    region: { ...regionOf(outlet), country: INDONESIA },
    village: outlet.village ?? '',
    postalCode: outlet.postal_code ?? '',
    point: latitude || longitude ? { latitude, longitude } : undefined,
    photoSavingAccount: null,
    photoBusinessNpwp: null,
    photoMenkumham: null,
    photoAktaPendirian: null,
    photoAktaPerubahan: null,
    photoSiupTdpNib: null,
  };
}

export const isOwnerComplete = (owner: WalletOwner) =>
  Boolean(owner.photoId && owner.name && owner.email && owner.idNo && owner.addressAsId) &&
  hasPhoneNumber(owner.phoneNumber);

export const isBusinessComplete = (data: OutletData, isPersonal: boolean) =>
  Boolean(data.photoCompany && data.businessType && data.address) &&
  (isPersonal || PAPERS.every((paper) => data[paper]));

export type Chosen = { outlet: Outlet; data: OutletData };

type Answers = {
  ever_registered?: 0 | 1;
  selectedEwalletEver?: { id: Id }[] | null;
  re_registration?: 0 | 1;
  reason?: string;
  submitAsPersonal?: boolean;
};

export function walletBody(answers: Answers, owner: WalletOwner, chosen: Chosen[]): EwalletSubmission {
  const each = <Value>(valueOf: (data: OutletData) => Value) =>
    chosen.map(({ data }) => valueOf(data) ?? null);
  return {
    ever_registered: answers.ever_registered ?? 0,
    thirdparty_service_item_id: (answers.selectedEwalletEver ?? []).map(({ id }) => id),
    re_registration: answers.re_registration ?? 0,
    reason: answers.reason ?? '',
    submit_as: answers.submitAsPersonal ? 1 : 2,
    thumbnail_ktp: owner.photoId,
    thumbnail_npwp: owner.photoTax,
    name: owner.name,
    email: owner.email,
    phone: owner.phoneNumber,
    no_ktp: owner.idNo,
    no_npwp: owner.taxIdNo,
    address: owner.addressAsId,
    npwp_address: owner.addressAsTax,
    sub_districts_ktp: owner.district,
    village_ktp: owner.subDistrict,
    rt_ktp: owner.neighborAssociation,
    rw_ktp: owner.citizenAssociation,
    store_id: chosen.map(({ outlet }) => outlet.id),
    business_type_id: each((data) => data.businessType?.id),
    status_location_business: each((data) => data.statusLocationBusiness),
    store_address: each((data) => data.address),
    location_lat: each((data) => data.point?.latitude ?? 0),
    location_lon: each((data) => data.point?.longitude ?? 0),
    village: each((data) => data.village),
    postal_code: each((data) => data.postalCode),
    logo: chosen.map(({ outlet, data }) => outlet.logo || data.photoCompany),
    thumbnail_business_npwp: each((data) => data.photoBusinessNpwp),
    thumbnail_sk_menkumham: each((data) => data.photoMenkumham),
    thumbnail_akta_pendirian: each((data) => data.photoAktaPendirian),
    thumbnail_akta_perubahan: each((data) => data.photoAktaPerubahan),
    thumbnail_siup_tdp_nib: each((data) => data.photoSiupTdpNib),
    bank_id: each((data) => data.bank?.id),
    bank_branch_name: each((data) => data.branch),
    bank_account_number: each((data) => data.accountNo),
    bank_account_name: each((data) => data.accountName),
    passbook_number: each((data) => data.photoSavingAccount),
  };
}
