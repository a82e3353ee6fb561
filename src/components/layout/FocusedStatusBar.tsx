import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from '@/platform/ui/StatusBar';

/** Sets the status bar style while its screen is focused. */
export function FocusedStatusBar({ style }: { style: 'light' | 'dark' }) {
  return useIsFocused() ? <StatusBar style={style} /> : null;
}
