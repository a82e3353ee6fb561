import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { Loading } from '@/components/feedback/Loading';
import { NoAccess } from '@/components/feedback/NoAccess';
import { screenAccess } from '@/services/menu';
import { storeKind } from '@/services/rights';
import { useAppSelector } from '@/state/hooks';

type Props = { route: string; fallback: string; children: ReactNode };

/** Mounts a drawer screen only while the user's rights allow it: the menu is not the only way to reach it. */
export function RightsGate({ route, fallback, children }: Props) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isAllowed = useAppSelector(
    ({ auth }) =>
      screenAccess(auth, route).show &&
      (route !== 'FRANCHISE_SCREEN' || storeKind(auth.store) === 'franchisee'),
  );
  const areRightsLoaded = useAppSelector(({ auth }) => auth.user.permissions instanceof Array);
  const mustLeave = isFocused && areRightsLoaded && !isAllowed;

  useEffect(() => {
    // A reset, so that the back key does not return to the denied screen.
    if (mustLeave) navigation.dispatch(CommonActions.reset({ routes: [{ name: fallback }] }));
  }, [mustLeave, navigation, fallback]);

  if (isAllowed) return children;
  return areRightsLoaded ? <Loading /> : <NoAccess />;
}
