import { load, mayBeEmpty, read, readList, readOne, write } from '@/services/factories';
import { store } from '@/state';
import type { Id } from '@/state/records';
import { setNotifications } from '@/state/setters';

/** Which fields are present depends on the notice's type. */
export type NoticeDetails = {
  product_id?: Id;
  product_name?: string | null;
  /** The variant's name. */
  item_name?: string | null;
  photo_xs?: string | null;
  /** The last stock change, as "31-Jan-2026 13:45:00". */
  fmodified_time?: string;
  date_time_posting?: string | null;
  date_time_received?: string | null;
  total_qty_send?: number | string | null;
  total_qty_difference?: number | string | null;
};

export type NotificationItem = {
  id: Id;
  tipe: string;
  message?: string;
  time_diff?: string;
  staff_name?: string | null;
  note?: string | null;
  tipe_name?: string | null;
  details?: NoticeDetails | null;
};

/** `count` may exceed the number of `items` sent. */
export type NotificationGroup = { tipe: string; count: number; items?: NotificationItem[] | null };

export const GET_NOTIFICATIONS_ACTION = load<NotificationGroup[]>('NOTICATIONS', setNotifications, {
  empty: [],
  ...mayBeEmpty,
  // A success without a list leaves the bell as it is.
  pick: ({ data, error }) =>
    (data ?? (error ? [] : store.getState().notification.notifications)) as NotificationGroup[],
});

export type EmailNotifyTemplate = {
  id: Id;
  email_notify_type_id: Id;
  email_notify_type_name: string;
  email_notify_type_description?: string | null;
};
export type SmsNotifyTemplate = {
  id: Id;
  sms_notify_type_name: string;
  sms_notify_type_description?: string | null;
};

type EmailText = { subject: string; body: string };
/** `body` is the store's text, `template` the default. */
type SmsText = { body: string; template: string };

const updated = { done: 'successfully_updated' } as const;

export const GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION = readList<EmailNotifyTemplate>('EMAIL_NOTIFICATION');
export const GET_EMAIL_NOTIFICATION_DETAIL_TEMPLATE_ACTION = readOne<EmailText>('EMAIL_NOTIFICATION_DETAIL');
export const UPDATE_EMAIL_TEMPLATE_ACTION = write<object, EmailText>(
  'PUT',
  'EMAIL_NOTIFICATION_UPDATE',
  updated,
);

export const GET_SMS_NOTIFICATION_TEMPLATES_ACTION = readList<SmsNotifyTemplate>('SMS_NOTIFICATION');
export const GET_SMS_NOTIFICATION_DETAIL_TEMPLATE_ACTION = readOne<SmsText>('SMS_NOTIFICATION_DETAIL');
export const UPDATE_SMS_TEMPLATE_ACTION = write<object, Pick<SmsText, 'body'>>(
  'PUT',
  'SMS_NOTIFICATION_UPDATE',
  updated,
);

/** `status` is read as "A" when active, but written as 1 or 0. */
export type TwilioConfig<Status = string> = {
  account_sid: string;
  auth_token: string;
  from_number: string;
  status: Status | null;
};

export const GET_TWILIO_CONFIG_ACTION = read<Partial<TwilioConfig>>('TWILIO', { ifMissing: {} });
export const UPDATE_TWILIO_CONFIG_ACTION = write<object, TwilioConfig<number>>(
  'PUT',
  'TWILIO_UPDATE',
  updated,
);

const document = { overlay: true, refused: () => [] };

export const GET_POSTED_RECEIVED_STOCK_ACTION = readOne('IN_OUT_DETAIL', document);
export const GET_OUTSTANDING_STOCK_TRANSFER_ACTION = readOne('IN_OUT_TRANSFER', document);
