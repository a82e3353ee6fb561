import {
  RECEIPT_TITLES,
  type ReceiptItem,
  type ReceiptTitle,
  type SalesReceiptSetting,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { isOn } from '@/utils';
import { flagsOf } from '../flags';

type Glyph = { name: string; source?: string };
const calendar: Glyph = { name: 'calendar' };
const invoice: Glyph = { name: 'file-text' };
const due: Glyph = { name: 'clock' };
const payment: Glyph = { name: 'credit-card' };
const total: Glyph = { name: 'layers' };

/** The receipt's optional fields, from top to bottom. */
export const items: { field: ReceiptItem; label: TextKey; icon: Glyph }[] = [
  { field: 'customer_name', label: 'modSalesReceipt.buyerName', icon: { name: 'user' } },
  { field: 'customer_address', label: 'modSalesReceipt.address', icon: { name: 'map-pin' } },
  { field: 'customer_phone_number', label: 'modSalesReceipt.phone', icon: { name: 'phone' } },
  { field: 'invoice_number', label: 'modSalesReceipt.invoiceNo', icon: invoice },
  { field: 'order_date', label: 'modSalesReceipt.purchaseDate', icon: calendar },
  { field: 'payment_due_date', label: 'modSalesReceipt.dueDate', icon: due },
  { field: 'payment_method', label: 'modSalesReceipt.paymentMethod', icon: payment },
  { field: 'total_amount', label: 'modSalesReceipt.totalPay', icon: total },
  { field: 'signature', label: 'modSalesReceipt.signature', icon: { name: 'edit-3' } },
];

/** The receipt's editable labels; an empty one falls back to its placeholder. */
export const titles = [
  { field: 'customer_identity_title', label: 'buyerIdentity', icon: { name: 'map-pin' } },
  { field: 'invoice_number_title', label: 'invoiceNo', icon: invoice },
  { field: 'order_date_title', label: 'purchaseDate', icon: calendar },
  { field: 'payment_due_date_title', label: 'dueDate', icon: due },
  { field: 'payment_method_title', label: 'paymentMethod', icon: payment },
  { field: 'total_amount_title', label: 'totalPay', icon: total },
] as const;

export const readTitles = (record: SalesReceiptSetting = {}) =>
  Object.fromEntries(RECEIPT_TITLES.map((field) => [field, record[field] ?? ''])) as Record<
    ReceiptTitle,
    string
  >;

/** The service expects all settings in every request. */
export const fullReceiptBody = (record: SalesReceiptSetting) => ({
  ...flagsOf(items, record),
  ...readTitles(record),
  is_active: isOn(record.is_active),
});
