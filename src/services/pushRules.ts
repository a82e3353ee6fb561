import type { Id, StoreRecord } from '@/state/records';
import { sameId } from '@/utils/values';

/** What the service puts into a push message; all of it as texts. */
export type PushNotificationData = {
  type?: string;
  tipe?: string;
  /** The order that the message is about, as JSON. */
  detail?: string;
  id?: Id;
  store_id?: Id;
  custom_campaign?: string;
  mobile?: string;
  textOrder?: string;
  link?: string;
};

/** Where a tapped message leads. */
export type PushDestination =
  | { to: 'news' }
  | { to: 'order'; params: { id: Id; title: string }; storeId?: Id }
  | { to: 'address'; url: string };

/** How long a tap waits: a session that is just being renewed needs more time. */
export const waitFor = (isAuthenticated: boolean) => (isAuthenticated ? 1500 : 3000);

/** Escapes a text for an address unless the service has done so already. */
const escaped = (text: string) =>
  /^([\w.~!*'(),;:@$/?+=-]|%[\da-f]{2})*$/i.test(text) ? text : encodeURIComponent(text);

function chatWith(host: string, { mobile = '', textOrder }: PushNotificationData) {
  const text = textOrder ? `?text=${escaped(textOrder)}` : '';
  return `https://${host}/${encodeURIComponent(mobile.replace('+', ''))}${text}`;
}

function orderNumber(detail: string): string | undefined {
  try {
    return String((JSON.parse(detail) as { order_no?: unknown }).order_no ?? '');
  } catch {
    return undefined;
  }
}

/** The first thing that a message is about decides. */
export function pushDestinationOf(data: PushNotificationData, chatHost: string): PushDestination | undefined {
  if (data.type === 'news' || data.tipe === 'Zemtak News') return { to: 'news' };
  if (data.detail) {
    const title = orderNumber(data.detail);
    if (title === undefined || !data.id) return undefined;
    return { to: 'order', params: { id: data.id, title }, storeId: data.store_id };
  }
  if (!data.custom_campaign) return undefined;
  if (data.mobile) return { to: 'address', url: chatWith(chatHost, data) };
  if (!data.link) return undefined;
  return { to: 'address', url: /^https?:\/\//i.test(data.link) ? data.link : `https://${data.link}` };
}

/** The store to change to before an order opens; none when it is open already or not the user's. */
export function storeFor(storeId: Id | undefined, selected: Partial<StoreRecord>, stores: StoreRecord[]) {
  if (sameId(selected.store_id, storeId)) return 'open' as const;
  return stores.find((store) => sameId(store.store_id, storeId));
}
