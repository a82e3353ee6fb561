import { SIGN_UP_PLACES } from '@/components/SharedComponents';

/** Sign-up is limited to Indonesia, down to city level. */
export const IN_INDONESIA = {
  levels: ['country', 'province', 'city'],
  places: SIGN_UP_PLACES,
} as const;
