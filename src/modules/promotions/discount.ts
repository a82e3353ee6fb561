import type { Id, StoreRecord } from '@/state/records';
import { language } from '@/languages';
import { formatWithLocale, isOn, tryParseInt } from '@/utils';

export const flag = (value: unknown) => (isOn(value) ? 1 : 0);
export const amount = (value: unknown) => Number.parseFloat(String(value)) || 0;
export const today = () => formatWithLocale();
export const idsOf = (chosen: readonly { id: Id }[]) => chosen.map(({ id }) => id).join(',');

/** What is taken off: an amount, or a percentage. */
export type Share = { isPercentage: boolean; discount_amount: number; discount_percent: number };

/** Only whole percents count: 100.9 passes. */
export const percentFault = ({ discount_percent }: Pick<Share, 'discount_percent'>) =>
  tryParseInt(discount_percent) > 100 ? language.modGlobal.maxDisc100 : undefined;

export type Period = { active_date: string; no_expiry: number; expiry_date: string };

export const periodOf = (record?: {
  active_date?: string | null;
  no_expiry?: unknown;
  expiry_date?: string | null;
}): Period => ({
  active_date: record?.active_date ?? today(),
  no_expiry: record ? flag(record.no_expiry) : 1,
  expiry_date: record?.expiry_date || today(),
});

/** Where a discount is saved: in the picked stores, else in the open one. */
export const targetsOf = (picked: readonly StoreRecord[], open: Pick<StoreRecord, 'store_id'>) =>
  (picked.length ? picked : [open]).map(({ store_id }) => store_id).join(',');
