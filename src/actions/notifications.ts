import { load } from '@/services/makers';
import type { NotificationSummary } from '@/state/records';
import { setNotifications } from '@/state/setters';

export const GET_NOTIFICATIONS_ACTION = load<NotificationSummary[]>('NOTICATIONS', setNotifications, {
  empty: [],
});
