import { write } from '@/services/makers';
import { NavigationService } from '@/services/NavigationService';
import { dispatch } from '@/state';
import type { ProfileRecord } from '@/state/records';
import { setProfile } from '@/state/setters';

/** Joins the partner programme under a code of the user's own, and opens what it has earned. */
export const UPDATE_PARTNER_ACTION = write<ProfileRecord, { code: string }>('POST', 'PARTNER', {
  overlay: false,
  done: 'modPartner.successJoinPartner',
  after: (profile) => {
    dispatch(setProfile(profile));
    NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'PARTNER_CAPITAL_SCREEN' });
  },
});
