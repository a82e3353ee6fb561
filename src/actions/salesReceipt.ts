import { read, readList, write, type Prepared } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { saveDocument, savePreview } from './files';

export const RECEIPT_ITEMS = [
  'customer_name',
  'customer_address',
  'customer_phone_number',
  'invoice_number',
  'order_date',
  'payment_due_date',
  'payment_method',
  'total_amount',
  'signature',
] as const;
export type ReceiptItem = (typeof RECEIPT_ITEMS)[number];

export const RECEIPT_TITLES = [
  'customer_identity_title',
  'invoice_number_title',
  'business_name',
  'order_date_title',
  'payment_due_date_title',
  'payment_method_title',
  'total_amount_title',
] as const;
export type ReceiptTitle = (typeof RECEIPT_TITLES)[number];

export type ReceiptTheme = { id: Id; name?: string; img_mobile_path?: string | null };

export type SalesReceiptSetting = { is_active?: Flag | boolean | null } & Partial<
  Record<ReceiptItem, Flag | boolean | null> & Record<ReceiptTitle, string | null>
> & {
    /** The stored file name. */
    signature_image?: string | null;
    signature_image_lg?: string | null;
    salestheme?: ReceiptTheme | null;
  };

type Change = { signature_image?: string | null } | { receipt_sales_theme_id?: Id };
type Switched = { is_active: 0 | 1 };
type AllItems = { is_active: boolean } & Record<ReceiptItem, 0 | 1> & Record<ReceiptTitle, string>;

export const GET_SETTING_RECEIPT_ACTION = read<SalesReceiptSetting>('SETTING_RECEIPT', { ifMissing: {} });
export const UPDATE_RECEIPT_ACTION = write<unknown, Change | Prepared<Switched | AllItems>>(
  'POST',
  'UPDATE_RECEIPT',
  {
    overlay: false,
    isAboutAll: true,
    done: 'successfully_updated',
  },
);
/** Resolves with the stored file name. */
export const UPLOAD_SIGN_ACTION = write<{ file: string }, FormData>('POST', 'UPLOAD_SIGN', {
  done: 'successfully_updated',
  pick(body) {
    const [upload] = (body.data ?? []) as { file: string }[];
    if (!upload?.file) throw new Error('The response names no file');
    return upload;
  },
});
export const GET_THEME_RECEIPT_ACTION = readList<ReceiptTheme>('GET_THEME_RECEIPT');
export const DOWNLOAD_RECEIPT_ACTION = savePreview('GET_PREVIEW_SALES_RECIPT');
export const SAVE_RECEIPT_ACTION = saveDocument('GET_PREVIEW_SALES_RECIPT');
