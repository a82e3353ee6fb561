import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SET_INFO_INSETS } from '@/actions/integrations';
import { system } from '@/platform/system';

/** The edges that the system keeps for itself; the state's copy counts no lower one but on iOS. */
export function useInsets() {
  const insets = useSafeAreaInsets();
  useEffect(() => {
    SET_INFO_INSETS({ ...insets, bottom: system === 'ios' ? insets.bottom : 0 });
  }, [insets]);
}
