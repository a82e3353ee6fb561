/*
 * Defines the stack with the profile and its form; both can be opened without params.
 */
import { screen } from '../screen';
import { makeStack } from '../table';

export type ProfileRoutes = {
  PROFILE_SCREEN: { typedName?: string } | undefined;
  PROFILE_FORM_SCREEN: { update?: boolean } | undefined;
};

export const ProfileNavigator = makeStack<ProfileRoutes>({
  PROFILE_SCREEN: {
    screen: screen(() => import('@/modules/profile/Profile'), 'Profile'),
    header: 'detail',
    title: 'profile',
    // The only screen that uses the platform's default transition.
    options: { gestureDirection: undefined, cardStyleInterpolator: undefined },
  },
  PROFILE_FORM_SCREEN: {
    screen: screen(() => import('@/modules/profile/ProfileForm'), 'ProfileForm'),
    header: 'form',
    // The title depends on the params: { update: true } gives 'update_data', while false or an
    // absent update gives 'complete_data'.
    title: ({ update }) => (update ? 'update_data' : 'complete_data'),
  },
});
