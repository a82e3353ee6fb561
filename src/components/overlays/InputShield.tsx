import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackKey } from '@/platform/backKey';
import { pendingFollowUps } from './afterDialog';

/** Swallows touches and the back key between a dialog's closing and what follows it. */
export function InputShield() {
  const isUp = pendingFollowUps.useContent() > 0;
  useEffect(() => (isUp ? onBackKey(() => true) : undefined), [isUp]);
  // A view that paints nothing would be flattened away, and catch nothing.
  return isUp && <View testID="InputShield" collapsable={false} style={StyleSheet.absoluteFill} />;
}
