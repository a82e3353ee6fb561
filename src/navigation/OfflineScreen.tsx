import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NoInternet } from '@/components/feedback/NoInternet';
import { onBackKey } from '@/platform/backKey';

/** Only a restored connection closes it, so it swallows the back key. */
export function OfflineScreen() {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? onBackKey(() => true) : undefined), [isFocused]);
  return <NoInternet />;
}
