import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SET_INFO_INSETS } from '@/actions/integrations';
import { system } from '@/platform/system';

/** Copies the safe area insets to Redux, with a bottom inset on iOS only. */
export function useInsets() {
  const insets = useSafeAreaInsets();
  useEffect(() => {
    SET_INFO_INSETS({ ...insets, bottom: system === 'ios' ? insets.bottom : 0 });
  }, [insets]);
}
