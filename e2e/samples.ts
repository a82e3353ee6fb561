import type {} from '@/navigation/types';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';

type Samples = {
  [Navigator in NavigatorName]?: {
    [Screen in ScreenName<Navigator>]?: Partial<NonNullable<ScreenParams<Navigator, Screen>>>;
  };
};

/** What the openers of screens hand over, for the screens that show nothing without it. Functions can't travel. */
export const samples: Samples = {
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
