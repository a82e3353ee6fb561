/*
 * Interprets the applications that a store has for its payment items. Everything starts from
 * applicationOf, and requestOf turns the loosely typed status fields into one state, on which the
 * labels, the right to apply and the notices rely. The color of the chip is worked out from the
 * raw fields instead. Items with ids up to 5 count as wallets, all others as the QRIS kind.
 */
import type { Activation, Channel } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { GRAY_DARK, PRIMARY_COLOR, RED } from '@/theme';
import { sameId } from '@/utils';

export const QRIS = 19;
/**
 * Highest wallet id. A new wallet with a higher id would be grouped with QRIS until this is
 * raised.
 */
const LAST_WALLET = 5;

export const isWallet = ({ id }: { id: Id }) => Number(id) <= LAST_WALLET;

export const REQUEST = { new: 0, waiting: 1, approved: 2, rejected: 3, canceled: 4, none: 5 } as const;
type Request = (typeof REQUEST)[keyof typeof REQUEST];

type State = Partial<Pick<Activation, 'status' | 'activation_status' | 'status_label'>>;

/** The store's application for an item; there is at most one. */
export const applicationOf = (item: Channel): Activation | undefined => item.main_store?.[0];

/**
 * The first match wins, so the order of the checks is part of the rule.
 */
export function requestOf(application?: State): Request {
  if (!application) return REQUEST.none;
  const { status, activation_status } = application;
  const stands = (text: string) => String(activation_status ?? '') === text;
  // Null, undefined, '' and 0 all become '0', so they share one branch.
  const state = String(status ?? '') || '0';
  // Has to precede the next check, where 'A' alone already means approved: status 0 with 'A' is
  // new, status 1 with 'A' is approved.
  if (state === '0' && stands('A')) return REQUEST.new;
  if (state === '2' || stands('A')) return REQUEST.approved;
  if (state === 'Non Aktif' || stands('P')) return REQUEST.waiting;
  if (state === 'Dibatalkan' || stands('X')) return REQUEST.canceled;
  return REQUEST.rejected;
}

/**
 * A label that comes with the application takes priority. Otherwise the state selects the text,
 * and a waiting application shows its own status, such as 'Non Aktif', or newRequest if that is
 * empty.
 */
export function labelOf(application?: State) {
  const { newRequest, notRequested, approved, canceled, rejected } = language.modDigitalPay;
  const { status, status_label } = application ?? {};
  if (status_label) return status_label;
  return {
    [REQUEST.new]: newRequest,
    [REQUEST.waiting]: String(status ?? '') || newRequest,
    [REQUEST.approved]: approved,
    [REQUEST.rejected]: rejected,
    [REQUEST.canceled]: canceled,
    [REQUEST.none]: notRequested,
  }[requestOf(application)];
}

/**
 * Stricter than requestOf: the primary color needs status 2 and 'A' together, while either one can
 * make a request approved.
 */
export function chipColor({ status, activation_status }: State = {}) {
  if (sameId(status, 2) && activation_status === 'A') return PRIMARY_COLOR;
  return sameId(activation_status, 3) ? RED : GRAY_DARK;
}

export const mayApply = (request: Request) =>
  request === REQUEST.rejected || request === REQUEST.canceled || request === REQUEST.none;

/** Decisions that the merchant has not dismissed yet. */
export const noticesOf = (items: Channel[]) =>
  items.flatMap((item) => {
    const application = applicationOf(item);
    // Without an application is_notif is undefined, so this line also covers items never applied
    // for.
    if (application?.is_notif !== 1 || application.activation_status === 'A') return [];
    const isDecided = sameId(application.status, 2) || sameId(application.status, 3);
    const isAccepted = requestOf(application) === REQUEST.approved;
    return isDecided ? [{ id: application.id, name: item.alias_name, isAccepted }] : [];
  });

/**
 * Wallets are listed as a group: one application brings in all of them. Other items need an
 * application of their own kind, and without wallets just the QRIS item itself is shown. Applying
 * for 1 and 19 also lists 20; applying for 19 and 20 lists only 19.
 */
export function overview(items: Channel[]) {
  const applied = items.filter(applicationOf);
  const hasWallets = applied.some(isWallet);
  const hasQris = applied.some((item) => !isWallet(item));
  const isListed = (item: Channel) =>
    isWallet(item) ? hasWallets : hasQris && (hasWallets || sameId(item.id, QRIS));
  return { hasWallets, hasQris, listed: items.filter(isListed) };
}
