import type {} from '@/navigation/types';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';

type Samples = {
  [Navigator in NavigatorName]?: {
    [Screen in ScreenName<Navigator>]?: Partial<NonNullable<ScreenParams<Navigator, Screen>>>;
  };
};

const americano = { id: 8, name: 'Americano House Blend', sku: 'CUP-0008', sell_price_pos: 27000 };

/** What the openers of screens hand over, for the screens that show nothing without it. Functions can't travel. */
export const samples: Samples = {
  PRODUCT_NAVIGATOR: {
    EDIT_PRODUCT_SCREEN: { id: 8 },
    COPY_PRODUCT_SCREEN: americano,
    COPY_PRODUCT_FRANCHISOR_SCREEN: americano,
  },
  NOTIFICATION_NAVIGATOR: {
    EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: {
      id: 5,
      title: 'Pesanan dibatalkan',
      email_notify_type_id: 5,
      email_notify_type_name: 'Pesanan dibatalkan',
    },
    EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: {
      id: 9,
      title: 'Struk digital',
      sms_notify_type_name: 'Struk digital',
    },
  },
  BRANCH_NAVIGATOR: {
    BRANCH_DETAIL_SCREEN: {
      branch: {
        id: 102,
        name: 'Kopi Senja Bandung',
        url_id: 'kopi-senja-bandung',
        centralized_crm: 1,
        centralized_product_price: 0,
      },
    },
  },
};

export const sampleFor = (navigator: string, name: string) =>
  (samples as Record<string, Record<string, object> | undefined>)[navigator]?.[name];
