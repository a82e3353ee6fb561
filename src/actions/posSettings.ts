import { byBodyStatus, read, readList, removeByPost, write, type Prepared } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { toFlag } from '@/utils/values';
import { savePreview } from './files';

const quiet = { overlay: false, done: 'successfully_updated' } as const;
const changed = { done: 'successfully_updated' } as const;

type Sorting = Prepared<{ sorted_ids: { id?: Id }[] | null }>;

/** Top-level fields of the response; the `INNER` ones are nested in `extsetting`. */
const OUTER = [
  'pos_hide_order_no',
  'pos_disable_print_check',
  'disable_reprint_open_drawer',
  'pos_track_server',
  'disable_dine_in',
  'mandatory_gender',
] as const;

const INNER = [
  'pos_receipt_hide_combo_items',
  'pos_receipt_merge_qty',
  'pos_receipt_print_number_items',
  'pos_receipt_print_item_notes',
  'pos_receipt_custom_win',
  'pos_receipt_disabled_reprint',
  'pos_print_kitchen_normal_font',
  'pos_receipt_compact',
  'pos_disallowed_pending_order',
  'pos_hide_online_transactions',
  'pos_disabled_continue_edit_item',
  'pos_disallowed_add_inex_type',
  'pos_validate_dynamic_buy_price',
  'credit_payment_check_balance',
  'pos_disallowed_custom_item',
  'pos_staff_only_view_today_trans',
  'pos_hide_customer_list',
  'pos_select_table_required',
  'pos_hide_stock',
  'pos_resto_pessimistic_order',
  'pos_show_collect',
  'pos_order_no_reset_daily',
  'pos_hide_split_bill',
  'disable_backdate',
  'pos_log_voided_item',
  'no_validate_customer_phone_number',
] as const;

export type PosSwitch = (typeof OUTER)[number] | (typeof INNER)[number] | 'offline_sales';
export type PosSwitches = Record<PosSwitch, 0 | 1>;
type RatingOnReceipt = { enable_receipt_customer_satisfaction: Flag };

type Stored = Record<string, unknown>;
type PosExtRecord = Stored & { extsetting?: (Stored & Partial<RatingOnReceipt>) | null };

/** Flattens the response into the shape that is saved. */
export function posSwitches({ extsetting, ...outer }: PosExtRecord): PosSwitches {
  const inner = extsetting ?? {};
  return Object.fromEntries([
    ...OUTER.map((name) => [name, toFlag(outer[name])]),
    ...INNER.map((name) => [name, toFlag(inner[name])]),
    ['offline_sales', toFlag(outer.offline_sales ?? inner.offline_sales)],
  ]);
}

export const GET_POS_EXT_SETTING_ACTION = read<PosExtRecord>('POS_EXT_SETTING', { ifMissing: {} });
export const UPDATE_POS_EXT_SETTING_ACTION = write<PosExtRecord, Prepared<PosSwitches | RatingOnReceipt>>(
  'POST',
  'POS_EXT_SETTING_UPDATE',
  quiet,
);

export type PassKeySwitch = `pos_pass_key_for_${'draft_unpaid' | 'draft' | 'discount' | 'customer'}`;
export type PassKeyField = `pos_pass_key${'_unpaid' | '' | '_discount' | '_customer'}`;
export type PassKeyRecord = Record<PassKeySwitch, Flag | null> & Record<PassKeyField, string | null>;

export const GET_POS_PASS_KEY_ACTION = read<PassKeyRecord>('POS_PASS_KEY');
export const UPDATE_POS_PASS_KEY_ACTION = write<
  unknown,
  Prepared<Record<PassKeySwitch, 0 | 1> & Record<PassKeyField | 'pass_key', string | null> & { id?: Id }>
>('POST', 'POS_PASS_KEY_UPDATE', quiet);

export type PosShiftRecord = {
  with_shift: Flag | null;
  shift_start_cash: number | string | null;
  pos_hide_closing_expected_amount: Flag | null;
};

export const GET_POS_SHIFT_ACTION = read<PosShiftRecord>('POS_SHIFT');
export const UPDATE_POS_SHIFT_ACTION = write<unknown, Prepared<PosShiftRecord>>(
  'POST',
  'POS_SHIFT_UPDATE',
  quiet,
);

export type StockModeField =
  | 'pos_disallow_sell_no_stock'
  | 'pos_always_check_stock'
  | 'transfer_stock_manual_posting'
  | 'stock_auto_post_profit_loss';
export type StockModeRecord = Record<StockModeField, Flag | null>;

export const GET_POS_STOCK_MODE_ACTION = read<StockModeRecord>('POS_STOCK_MODE');
export const UPDATE_POS_STOCK_MODE_ACTION = write<unknown, Prepared<Record<StockModeField, 0 | 1>>>(
  'POST',
  'POS_STOCK_MODE_UPDATE',
  quiet,
);

export type PaymentType = { id: Id; name_id: string };

type PaymentModeBody = { name: string; extra_charge_name: string; extra_charge_percent: number };

export type PosPaymentMode = {
  id: Id;
  payment_type_id: Id;
  payment_type: string;
  name: string;
  extra_charge_name?: string | null;
  extra_charge_percent?: number | string | null;
  /** The name and the extra charge are editable. */
  editable?: Flag | null;
};

export const GET_POS_PAYMENT_MODE_ACTION = readList<PosPaymentMode>('POS_PAYMENT_MODE');
export const GET_POS_PAYMENTS_MODE_ACTION = readList<PaymentType>('POS_PAYMENT_MODE_PAYMENT');
export const ADD_POS_PAYMENT_MODE_ACTION = write<PosPaymentMode, PaymentModeBody & { payment_type_id: Id }>(
  'POST',
  'POS_PAYMENT_MODE_CREATE',
  { done: 'success_payment_mode' },
);
export const UPDATE_POS_PAYMENT_MODE_ACTION = write<PosPaymentMode, PaymentModeBody>(
  'PUT',
  'POS_PAYMENT_MODE_UPDATE',
  quiet,
);
export const DELETE_POS_PAYMENT_MODE_ACTION = removeByPost('POS_PAYMENT_MODE_DELETE');
export const SORT_POS_PAYMENT_MODE_ACTION = write<unknown, Sorting>('POST', 'POS_PAYMENT_MODE_SORT', {
  ...changed,
  judge: byBodyStatus,
});

export type QueueDevice = { id: Id; serial: string; prefix: string };
type QueueDeviceBody = Omit<QueueDevice, 'id'>;

/** Queue numbers are in use while the status is "A". */
export const GET_POS_QUEUE_MODE_ACTION = read<{ status?: string }>('POS_QUEUE_MODE', { ifMissing: {} });
export const UPDATE_QUEUE_MODE_ACTION = write<unknown, Prepared<{ activated: 0 | 1 }>>(
  'POST',
  'POS_QUEUE_MODE',
  quiet,
);
export const GET_POS_QUEUE_DEVICE_ACTION = readList<QueueDevice>('POS_QUEUE_DEVICE');
export const ADD_QUEUE_DEVICE_ACTION = write<QueueDevice, QueueDeviceBody>('POST', 'POS_QUEUE_DEVICE', {
  done: 'success_add_queue_device',
});
export const EDIT_POS_QUEUE_DEVICE_ACTION = write<QueueDevice, QueueDevice>(
  'PUT',
  'POS_QUEUE_DEVICE',
  changed,
);
export const DELETE_QUEUE_DEVICE_ACTION = removeByPost('POS_QUEUE_DEVICE');

export type ReceiptText = 'pos_receipt_header' | 'pos_receipt_email_title' | 'pos_receipt_note';
export type PosReceiptNote = Partial<Record<ReceiptText, string | null>> & {
  pos_hide_order_no?: Flag | null;
};

export const GET_POS_RECEIPT_NOTE_ACTION = read<PosReceiptNote>('POS_RECEIPT_NOTE', { ifMissing: {} });
export const UPDATE_POS_RECEIPT_NOTE_ACTION = write<
  unknown,
  Prepared<Record<ReceiptText, string> & { pos_hide_order_no: 0 | 1 }>
>('POST', 'POS_RECEIPT_NOTE_UPDATE', quiet);
export const DOWNLOAD_RECEIPT_NOTE_ACTION = savePreview('GET_PREVIEW_RECEIPT_NOTE');

export type PosEmailReport = {
  /** Comma-separated. */
  pos_report_emails?: string | null;
  auto_email_closing_sales?: Flag | null;
};

export const GET_POS_EMAIL_REPORT_ACTION = read<PosEmailReport>('POS_EMAIL_REPORT', { ifMissing: {} });
export const UPDATE_POS_EMAIL_REPORT_ACTION = write<
  unknown,
  Prepared<{ email: string; auto_email_closing_sales: 0 | 1 }>
>('POST', 'POS_EMAIL_REPORT_UPDATE', quiet);

type DeviceBody = { serial: string; remark: string };
export type PosDeviceRecord = { id: Id; serial: string; remark?: string | null };
export type ActiveDeviceRecord = PosDeviceRecord & { attendance_log?: { fdate?: string }[] | null };

export const GET_POS_DEVICES_ACTION = readList<PosDeviceRecord>('POS_DEVICES');
export const GET_POS_ACTIVE_DEVICES_ACTION = readList<ActiveDeviceRecord>('POS_ACTIVE_DEVICES');
export const ADD_POS_DEVICE_ACTION = write<PosDeviceRecord, DeviceBody>('POST', 'POS_ADD_DEVICE', {
  done: 'success_add_device',
});
export const EDIT_POS_DEVICE_ACTION = write<PosDeviceRecord, DeviceBody>('PUT', 'POS_UPDATE_DEVICE', changed);
export const DELETE_RELEASE_DEVICE_ACTION = removeByPost('POS_RELEASE_DEVICE', { done: 'release_success' });
export const DELETE_POS_DEVICE_ACTION = removeByPost('POS_DELETE_DEVICE', { done: 'release_success' });
