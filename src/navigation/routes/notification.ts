import { later } from '../screen';
import { makeStack } from '../table';
import type { Shown } from './params';

export type NotificationRoutes = {
  EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: Shown;
  EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: Shown;
};

/** The templates of the messages that customers get. */
export const NotificationNavigator = makeStack<NotificationRoutes>({
  EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: { screen: later, header: 'detail' },
  EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: { screen: later, header: 'detail' },
});
