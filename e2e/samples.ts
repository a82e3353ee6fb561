import type {} from '@/navigation/types';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';

type Samples = {
  [Navigator in NavigatorName]?: {
    [Screen in ScreenName<Navigator>]?: Partial<NonNullable<ScreenParams<Navigator, Screen>>>;
  };
};

/** What the openers of screens hand over, for the screens that show nothing without it. Functions can't travel. */
export const samples: Samples = {};
