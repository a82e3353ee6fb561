import type { FranchiseOutletRecord, OutletLookup, OutletTermsBody } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { readNumber, roundMoney, sameId } from '@/utils';

/** Must add up to 100. */
export const SHARES = [
  'profit_indicator',
  'fix_opex_indicator',
  'hpp_indicator',
  'royalty_indicator',
] as const;
export type Share = (typeof SHARES)[number];

export type Terms = Record<Share, string> & {
  category?: OutletLookup;
  level?: OutletLookup;
  locking_cost: 'S' | 'D';
  freeze_store: 0 | 1;
};

export const NEW_TERMS: Terms = {
  locking_cost: 'S',
  profit_indicator: '0',
  fix_opex_indicator: '0',
  hpp_indicator: '0',
  royalty_indicator: '0',
  freeze_store: 0,
};

/** The shares must add up to 100, and none may be negative. */
export function areTermsComplete(terms: Terms) {
  const shares = SHARES.map((share) => readNumber(terms[share]));
  const total = shares.reduce((sum, share) => sum + share, 0);
  return roundMoney(total, 6) === 100 && shares.every((share) => share >= 0);
}

const chosen = (rows: readonly OutletLookup[], id?: Id | null) => {
  const row = rows.find((one) => sameId(one.id, id));
  return row && { id: row.id, name: row.name };
};

/** A split that is pending for next month takes precedence over the current one. */
export function termsOf(
  { indicator: stored, status_added }: FranchiseOutletRecord,
  categories: readonly OutletLookup[] = [],
  levels: readonly OutletLookup[] = [],
): Terms {
  const indicator = stored ?? {};
  const shares = indicator.indicator_next_month ?? indicator;
  const text = (share: Share) => String(shares[share] ?? '');
  return {
    category: chosen(categories, indicator.category_id),
    level: chosen(levels, indicator.level_id),
    locking_cost: shares.locking_cost ?? indicator.locking_cost ?? 'S',
    profit_indicator: text('profit_indicator'),
    fix_opex_indicator: text('fix_opex_indicator'),
    hpp_indicator: text('hpp_indicator'),
    royalty_indicator: text('royalty_indicator'),
    freeze_store: status_added === 'F' ? 1 : 0,
  };
}

/** An untouched split always passes, so that the other terms can be changed. */
export const isValidEdit = (terms: Terms, changes: Partial<Terms>) =>
  !SHARES.some((share) => share in changes) || areTermsComplete(terms);

/** True if a share or the cost locking mode changed. */
export const hasNewSplit = (changes: Partial<Terms>) =>
  ['locking_cost', ...SHARES].some((name) => name in changes);

export const termsBody = ({ category, level, freeze_store, ...shares }: Terms, id?: Id): OutletTermsBody => ({
  id,
  category: category?.name,
  level_id: level?.id,
  ...shares,
  freeze_store,
});
