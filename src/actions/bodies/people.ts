/*
 * Types what is sent to save a supplier or a customer, both built on the same required contact
 * fields. A field such as `expiry_date` may be null but not left out, unlike the optional ones.
 */
import type { Flag, Id } from '@/state/records';

type Contact = {
  name: string;
  email: string;
  phone: string;
  notes: string;
  address: string;
  postal_code: string;
  country_id: Id;
  state_id: Id;
  city_id: Id;
};

export type SupplierBody = Contact & { contact_person: string | null };

export type CustomerBody = Contact & {
  code: string;
  company: string;
  gender: string;
  dob?: string | null;
  password?: string;
  customer_type_id?: Id | null;
  subdistrict_id: Id;
  address_lat?: number;
  address_lon?: number;
  credit_limit: number;
  expiry_date: string | null;
  accept_newsletter: Flag;
  is_frozen: Flag;
};
