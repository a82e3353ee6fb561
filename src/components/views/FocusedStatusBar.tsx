import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from '@/platform/StatusBar';

/** Colours the clock and its neighbours while its screen is in front. */
export function FocusedStatusBar({ style }: { style: 'light' | 'dark' }) {
  return useIsFocused() ? <StatusBar style={style} /> : null;
}
