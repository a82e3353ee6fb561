import { readList, readOne, write, type Prepared } from '@/services/factories';
import { dispatch, store } from '@/state';
import type { Id, PartnerRecord, ProfileRecord } from '@/state/records';
import { setProfile } from '@/state/setters';
import { GET_PROFILE_ACTION } from './profile';

/** A store that signed up through the partner's referral link. */
export type PartnerStore = {
  store_id: Id;
  name: string;
  logo?: string | null;
  logo_md?: string | null;
  fcreated_time?: string | null;
  fcommission?: string | null;
};

/** A referred store's payment and the partner's commission on it. */
export type PartnerBilling = {
  billing_package_option_name?: string | null;
  fbilling_date?: string | null;
  comission_is_paid?: boolean;
  fcomission_amount?: string | null;
};

export type PartnerBankAccount = Omit<PartnerRecord, 'code'>;
export type BankRecord = { id: Id; name: string };

export const GET_PARTNER_ACTION = readList<PartnerStore>('PARTNER');
export const GET_PARTNER_DETAIL_ACTION = readOne<{ billing?: PartnerBilling[] | null }>('PARTNER', {
  fail: 'both',
});

/** Joins the partner programme with a code that the user chooses. */
export const UPDATE_PARTNER_ACTION = write<ProfileRecord | null, { code: string }>('POST', 'PARTNER', {
  overlay: false,
  done: 'modPartner.successJoinPartner',
  after: (profile) => (profile?.master_partner ? dispatch(setProfile(profile)) : GET_PROFILE_ACTION()),
});

const saveAccount = write<unknown, Prepared<PartnerBankAccount>>('POST', 'UPDATE_BANK_PARTNER', {
  name: 'UPDATE_PARTNER_BANK_ACTION',
  after: async (_data, { body }) => {
    if ((await GET_PROFILE_ACTION()).status) return;
    // The partner's page shows the account from the profile.
    const { profile } = store.getState().auth;
    if (!profile.master_partner) return;
    const master_partner = { ...profile.master_partner, ...(body as PartnerBankAccount) };
    dispatch(setProfile({ ...profile, master_partner }));
  },
});
export const UPDATE_PARTNER_BANK_ACTION = (body: Prepared<PartnerBankAccount>, isNew = false) =>
  saveAccount(body, undefined, {
    done: isNew ? 'modGlobal.successBankCreate' : 'modGlobal.successBankUpdate',
  });

export const GET_PARTNER_BANK_ACTION = readList<BankRecord>('BANK_PARTNER', { fail: 'both' });
export const GET_BANKS_ACTION = readList<BankRecord>('BANK');
