import { read, readList, remove, upload, write, type Prepared } from '@/services/factories';
import type { Flag, Id, StoreInfo } from '@/state/records';
import { reloadOpenStore } from './stores';

export type OutletShares = {
  /** Static or dynamic: an outlet may change dynamic shares. */
  locking_cost?: 'S' | 'D';
  profit_indicator?: number | string;
  fix_opex_indicator?: number | string;
  hpp_indicator?: number | string;
  royalty_indicator?: number | string;
};

export type FranchiseOutletRecord = {
  id: Id;
  name?: string;
  city_name?: string | null;
  logo?: string | null;
  logo_md?: string | null;
  url_id?: string;
  /** Active, invited or frozen. */
  status_added?: 'A' | 'P' | 'F';
  status_added_desc?: string;
  indicator_update_applied_next_month?: Flag;
  indicator?:
    | (OutletShares & {
        category_id?: Id | null;
        level_id?: Id | null;
        locking_cost_description?: string | null;
        fprofit_indicator?: string;
        ffix_opex_indicator?: string;
        fhpp_indicator?: string;
        froyalty_indicator?: string;
        indicator_next_month?: OutletShares | null;
      })
    | null;
};

export type OutletTermsBody = OutletShares & {
  id?: Id;
  category?: string;
  level_id?: Id;
  freeze_store: 0 | 1;
};

export type OutletLookup = { id: Id; name: string };

export const GET_OUTLETS_FRANCHISOR_ACTION = readList<
  FranchiseOutletRecord,
  { indicator_update_applied_next_month: number }
>('OUTLETS_FRANCHISOR');
export const GET_CATEGORY_FRANCHISOR_ACTION = readList<OutletLookup>('CATEGORY_FRANCHISOR');
export const GET_LEVEL_OUTLET_FRANCHISOR_ACTION = readList<OutletLookup>('LEVEL_OUTLET_FRANCHISOR');
export const POST_ADD_OUTLET_FRANCHISOR_ACTION = write<
  FranchiseOutletRecord,
  { url_outlet: string; indicator: OutletTermsBody }
>('POST', 'OUTLETS_FRANCHISOR', { done: 'success' });
export const POST_UPDATE_OUTLET_FRANCHISOR_ACTION = write<
  FranchiseOutletRecord,
  Prepared<{ indicator: OutletTermsBody }>
>('POST', 'OUTLETS_FRANCHISOR', { done: 'success' });
export const DELETE_OUTLET_FRANCHISOR_ACTION = remove('OUTLETS_FRANCHISOR', {
  done: 'modGlobal.successDeleteOnly',
});

export type BrandOutletGroup = {
  city_name?: string | null;
  category?: string;
  count: number;
  detail: FranchiseOutletRecord[] | null;
};

export type FranchiseBrandRecord = {
  link_facebook?: string | null;
  link_instagram?: string | null;
  link_tiktok?: string | null;
  indicator?: {
    loss_indicator?: number | string | null;
    profit_indicator?: number | string | null;
    use_default_outlet_performance?: Flag;
  } | null;
  outlet_franchisee_by_city?: BrandOutletGroup[];
  outlet_franchisee_by_category?: BrandOutletGroup[];
};

export const GET_FRANCHISE_ID_ACTION = read<FranchiseBrandRecord>('GET_FRANCHISE_ID');
/** The brand's name, logo and one link are stored on the store record. */
export const POST_FRANCHISE_ID_ACTION = upload('GET_FRANCHISE_ID', {
  overlay: true,
  done: ({ message }) => (typeof message === 'string' ? message : 'success'),
  after: reloadOpenStore,
});
export const GET_FRANCHISE_STORE_ACTION = read<StoreInfo>('INFO_STORE', { overlay: true });

export const GET_FRANCHISE_COUNTRY_ACTION = readList<OutletLookup>('COUNTRY_FRANCHISE', { fail: 'both' });
export const GET_FRANCHISE_STATE_ACTION = readList<OutletLookup>('STATE_FRANCHISE', { fail: 'both' });
export const GET_FRANCHISE_CITY_ACTION = readList<{ id: Id; city: string }>('CITY_FRANCHISE', {
  fail: 'both',
});
export const GET_FRANCHISE_DISTRICT_ACTION = readList<OutletLookup>('DISTRICT_FRANCHISE', { fail: 'both' });
