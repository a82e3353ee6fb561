import type { Flag, Id } from '@/state/records';

/** Only the fields of the method's own kind are sent. */
export type PaymentMethodBody = {
  payment_type_id: string;
  instructions: string;
  name?: string;
  /** A new method of the web shop sends its name under one of these instead. */
  cd_name?: string;
  vt_name?: string;
  bt_bank_id?: Id;
  bt_branch_code?: string;
  bt_account_no?: string;
  bt_account_name?: string;
  activate_unique_code?: Flag;
  cities?: string;
  cd_cities?: string;
  pp_user_name?: string;
  pp_password?: string;
  pp_signature?: string;
  pp_currency_id?: string;
  vt_server_key?: string;
  vt_client_key?: string;
  vt_production_mode?: Flag;
};

type WalletOwner = {
  name: string;
  email: string;
  phone: string;
  no_ktp: string;
  no_npwp: string;
  address: string;
  npwp_address: string;
  sub_districts_ktp: string;
  village_ktp: string;
  rt_ktp: string;
  rw_ktp: string;
  thumbnail_ktp?: string | null;
  thumbnail_npwp?: string | null;
};

/** One entry for each outlet, in the order of `store_id`. */
type PerOutlet<Value = string> = (Value | null)[];

type WalletOutlets = {
  store_id: Id[];
  business_type_id: PerOutlet<Id>;
  status_location_business: PerOutlet<Id>;
  store_address: PerOutlet;
  location_lat: PerOutlet<number>;
  location_lon: PerOutlet<number>;
  village: PerOutlet;
  postal_code: PerOutlet;
  logo: PerOutlet;
  thumbnail_business_npwp: PerOutlet;
  thumbnail_sk_menkumham: PerOutlet;
  thumbnail_akta_pendirian: PerOutlet;
  thumbnail_akta_perubahan: PerOutlet;
  thumbnail_siup_tdp_nib: PerOutlet;
  bank_id: PerOutlet<Id>;
  bank_branch_name: PerOutlet;
  bank_account_number: PerOutlet;
  bank_account_name: PerOutlet;
  passbook_number: PerOutlet;
};

export type EwalletSubmission = WalletOwner &
  WalletOutlets & {
    ever_registered: 0 | 1;
    thirdparty_service_item_id: Id[];
    re_registration: 0 | 1;
    reason: string;
    /** 1 a person, 2 a business entity. */
    submit_as: 1 | 2;
  };
