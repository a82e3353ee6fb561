import { language } from '@/languages';
import { byStatus, perform, readList, removeByPost, write } from '@/services/factories';
import type { ResponseBody } from '@/services/http';
import { NavigationService } from '@/services/NavigationService';
import { isQuiet } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import type { CustomerBody } from './bodies/people';
import { saveDocument } from './files';
import type { SalesOrderRecord } from './orders';
import type { DecimalValue, Flag, Id } from '@/state/records';

export type CustomerRecord = {
  id: Id;
  code?: string | null;
  name: string;
  /** The label in pickers. */
  customer_text?: string | null;
  phone?: string | null;
  email?: string | null;
  company?: string | null;
  customer_type_id?: Id | null;
  customer_type_name?: string | null;
  gender?: string | null;
  dob?: string | null;
  expiry_date?: string | null;
  is_no_expiry?: Flag;
  credit_limit?: DecimalValue | null;
  is_frozen?: Flag;
  accept_newsletter?: Flag;
  notes?: string | null;
  address?: string | null;
  postal_code?: string | null;
  country_id?: Id | null;
  state_id?: Id | null;
  city_id?: Id | null;
  subdistrict_id?: Id | null;
  fbalance_points?: string | null;
  fdeposit_balance?: string | null;
};

export type CustomerTypeRecord = { id: Id; name: string; total_customer?: DecimalValue | null };

export const GET_CUSTOMERS_ACTION = readList<CustomerRecord>('CUSTOMER');

const focusedKey = () => NavigationService.getRootState()?.routes.at(-1)?.key;

/** These may succeed when they are repeated: a session that ran out, a timeout and too many requests. */
const RETRIED = [401, 408, 429];

/**
 * A refusal, such as a 404, also closes the requesting screen, if it is still focused. A reading that belongs to a save
 * leaves the screen and its message alone.
 */
export async function GET_CUSTOMER_ACTION(id: Id) {
  const requester = isQuiet() ? undefined : focusedKey();
  let isRefused = false;
  const result = await perform<CustomerRecord>({
    name: 'GET_CUSTOMER_ACTION',
    method: 'GET',
    endpoint: 'CUSTOMER',
    id,
    fail: 'log',
    judge(response) {
      const status = Number(response.status);
      isRefused = status >= 400 && status < 500 && !RETRIED.includes(status);
      return byStatus(response);
    },
  });
  if (isRefused && requester) {
    // oxlint-disable-next-line zemtak/after-await -- the route key stands in for the focus check
    if (focusedKey() === requester) NavigationService.goBack();
    toast.error(language.customerNotFound);
  }
  return result;
}

export const ADD_CUSTOMER_ACTION = write<CustomerRecord | null, CustomerBody>('POST', 'CUSTOMER', {
  done: 'success',
  ifMissing: null,
});
export const UPDATE_CUSTOMER_ACTION = write<unknown, CustomerBody>('PUT', 'CUSTOMER', {
  overlay: false,
  done: 'successfully_updated',
});
export const DELETE_CUSTOMER_ACTION = removeByPost('CUSTOMER');
/** Exports a range of customers as a spreadsheet. */
export const DOWNLOAD_CUSTOMERS_ACTION = saveDocument('CUSTOMER_EXCEL');

const types = {
  pick: ({ data }: ResponseBody) =>
    ((data ?? []) as CustomerTypeRecord[]).map((type) => ({ ...type, name: type.name ?? '' })),
};
export const GET_CUSTOMER_TYPE_ACTION = readList<CustomerTypeRecord>('CUSTOMER_TYPE', types);
export const GET_CUSTOMER_TYPES_ACTION = readList<CustomerTypeRecord>('CUSTOMER_TYPES', types);
export const GET_ALL_CUSTOMER_TYPES_ACTION = () =>
  GET_CUSTOMER_TYPES_ACTION({ sort_column: 'name', sort_type: 'asc', per_page: 1000 });
export const ADD_CUSTOMER_TYPE_ACTION = write<CustomerTypeRecord, { name: string }>('POST', 'CUSTOMER_TYPE', {
  done: 'success',
});
/** `pk` is the id of the record, `name` the field that changes. */
type FieldChange = { pk: Id; name: string; value: string };
const changed = { overlay: false, done: 'successfully_updated' } as const;
export const UPDATE_CUSTOMER_TYPE_ACTION = write<unknown, FieldChange>(
  'POST',
  'CUSTOMER_TYPE_ATTRIBUTE',
  changed,
);
export const DELETE_CUSTOMER_TYPE_ACTION = removeByPost('CUSTOMER_TYPE');

export type CustomerReviewRecord = {
  id: Id;
  customer_id: Id;
  customer_name?: string | null;
  fcreated_time?: string | null;
  item_id: Id;
  product_name?: string | null;
  rating?: DecimalValue | null;
  comment?: string | null;
  reply?: string | null;
};

export const GET_CUSTOMER_REVIEWS_ACTION = readList<CustomerReviewRecord>('CUSTOMER_REVIEW');
export const UPDATE_CUSTOMER_REVIEW_ACTION = write<unknown, FieldChange>(
  'POST',
  'CUSTOMER_REVIEW_ATTRIBUTE',
  changed,
);
export const DELETE_CUSTOMER_REVIEW_ACTION = removeByPost('CUSTOMER_REVIEW');

type CustomerReturnRow = {
  id: Id;
  return_no?: string | null;
  freturn_date?: string | null;
  status_desc?: string | null;
  ftotal_amount?: string | null;
  customer_name?: string | null;
};

/** An order line; `id` is the order's. */
type CustomerItemRow = {
  id: Id;
  photo_md?: string | null;
  product_name?: string | null;
  product_variant_name?: string | null;
  order_no?: string | null;
  qty?: DecimalValue | null;
  famount?: string | null;
  fprice?: string | null;
};

export type LoyaltyPointEntry = {
  id?: Id;
  order_no?: string | null;
  earned_date?: string | null;
  earned_points?: DecimalValue | null;
  redeemed_points?: DecimalValue | null;
  balance_points?: DecimalValue | null;
};

export const GET_CUSTOMER_ORDERS_ACTION = readList<SalesOrderRecord>('CUSTOMER_ORDERS');
export const GET_CUSTOMER_RETURNS_ACTION = readList<CustomerReturnRow>('CUSTOMER_RETURNS');
export const GET_CUSTOMER_ITEMS_ACTION = readList<CustomerItemRow>('CUSTOMER_ITEMS');
export const GET_CUSTOMER_LOYALTY_ACTION = readList<LoyaltyPointEntry>('CUSTOMER_LOYALTY');
export const GET_CUSTOMER_SEARCH_PARAMS_ACTION = readList('CUSTOMER_SEARCH_PARAMS');
export const DOWNLOAD_CUSTOMER_ORDERS_ACTION = saveDocument('CUSTOMER_ORDERS');
export const DOWNLOAD_CUSTOMER_ITEMS_ACTION = saveDocument('CUSTOMER_ITEMS');

export type CustomerSatisfactionResult = {
  id?: Id;
  order_no?: string | null;
  customer_name?: string | null;
  customer_phone?: string | null;
  fcreated_time?: string | null;
  notes?: string | null;
  customersatisfactiondetail?: { name: string; fsatisfaction_value?: string | null }[];
};

export const GET_CUSTOMER_LIST_SATISFACTION_ACTION =
  readList<CustomerSatisfactionResult>('GET_CUSTOMER_SATISFACTION');
export const DOWNLOAD_CUSTOMER_SATISFACTION_ACTION = saveDocument('DOWNLOAD_EXCEL_CUSTOMER_SATISFACTION');
