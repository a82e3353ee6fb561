/*
 * Builds a stack of two template editors, one for email and one for SMS, each in its own module.
 * Neither table entry has a title, and the template to edit arrives in the params.
 */
import type { EmailNotifyTemplate, SmsNotifyTemplate } from '@/actions/notifications';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Shown } from './params';

export type NotificationRoutes = {
  /**
   * The two routes differ in their template type, which lets the compiler flag an SMS template
   * sent to the email editor wherever the two shapes are incompatible.
   */
  EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: Shown<EmailNotifyTemplate>;
  EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: Shown<SmsNotifyTemplate>;
};

export const NotificationNavigator = makeStack<NotificationRoutes>({
  EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: {
    screen: screen(
      () => import('@/modules/home/templates/NotificationEmailEditTemplate'),
      'NotificationEmailEditTemplate',
    ),
    header: 'detail',
  },
  EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: {
    screen: screen(
      () => import('@/modules/home/templates/NotificationSMSEditTemplate'),
      'NotificationSMSEditTemplate',
    ),
    header: 'detail',
  },
});
