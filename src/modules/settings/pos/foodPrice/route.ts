import { useRoute } from '@react-navigation/native';
import { NavigationService, type ScreenParams } from '@/services/NavigationService';

/** The pages of delivery prices lie in a stack of their own, below one route of the till's settings. */
type Target = NonNullable<ScreenParams<'POS_NAVIGATOR', 'FOOD_DELIVERY_SCREEN'>>;

export const openFoodPrice = (target: Target) =>
  NavigationService.navigate('POS_NAVIGATOR', { screen: 'FOOD_DELIVERY_SCREEN', params: target });

export const useFoodPriceParams = <Name extends Target['screen']>(_screen: Name) =>
  useRoute().params as Extract<Target, { screen: Name }>['params'];
