import { useRoute } from '@react-navigation/native';
import { NavigationService, type ScreenParams } from '@/services/NavigationService';

/** The delivery price screens are a nested stack under one route of the POS settings. */
type Target = NonNullable<ScreenParams<'POS_NAVIGATOR', 'FOOD_DELIVERY_SCREEN'>>;

export const openFoodPrice = (target: Target) =>
  NavigationService.navigate('POS_NAVIGATOR', { screen: 'FOOD_DELIVERY_SCREEN', params: target });

export const useFoodPriceParams = <Name extends Target['screen']>(_screen: Name) =>
  useRoute().params as Extract<Target, { screen: Name }>['params'];
