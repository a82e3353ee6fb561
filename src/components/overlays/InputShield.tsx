import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '../hooks/useBackHandler';
import { pendingFollowUps } from './afterDialog';

/** Blocks touches and the back button between a dialog's closing and its follow-up action. */
export function InputShield() {
  const isUp = pendingFollowUps.useContent() > 0;
  useBackHandler(isUp);
  return isUp && <View testID="InputShield" style={styles.shield} />;
}

const styles = StyleSheet.create({
  // On Android, swipes (the drawer's, say) pass through a view that has no background at all.
  shield: { position: 'absolute', inset: 0, backgroundColor: '#00000001' },
});
