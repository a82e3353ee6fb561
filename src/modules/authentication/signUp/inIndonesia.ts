import { SIGN_UP_PLACES } from '@/components/SharedComponents';

/** New stores are opened in Indonesia, down to its cities. */
export const IN_INDONESIA = {
  levels: ['country', 'province', 'city'],
  places: SIGN_UP_PLACES,
} as const;
