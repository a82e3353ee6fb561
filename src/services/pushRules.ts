import type { Id } from '@/state/records';

/** Payload of a push notification; all values are strings. */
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

/** Where a tapped notification navigates. */
export type PushDestination =
  | { to: 'news' }
  | { to: 'order'; params: { id: Id; title: string }; storeId?: Id }
  | { to: 'address'; url: string };

/** Delay before a tap is handled; longer while the session is still being restored. */
export const pushTapDelay = (isAuthenticated: boolean) => (isAuthenticated ? 1500 : 3000);

/** URL-encodes a string unless the service already has. */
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

/** The first match wins: news, order, then campaign. */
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
