import { pathOf } from '@/services/endpoint';
import { NavigationService } from '@/services/NavigationService';

/** Type-level test, never run: the type check fails if one of these lines stops being an error. */
export function mistakes() {
  // @ts-expect-error There is no such navigator.
  NavigationService.navigate('NO_NAVIGATOR');
  // @ts-expect-error The route belongs to another navigator.
  NavigationService.navigate('BRANCH_NAVIGATOR', { screen: 'PROFILE_SCREEN' });
  // @ts-expect-error Its params are missing.
  NavigationService.navigate('BRANCH_NAVIGATOR', { screen: 'BRANCH_DETAIL_SCREEN' });
  // @ts-expect-error One of them is missing.
  NavigationService.navigate('BRANCH_NAVIGATOR', { screen: 'BRANCH_DETAIL_SCREEN', params: {} });
  // @ts-expect-error There is no such endpoint.
  pathOf('NO_ENDPOINT');
}
