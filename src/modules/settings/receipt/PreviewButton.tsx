import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainButton, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SHADOW, SPACE, WHITE } from '@/theme';

type Props = { onPress: () => void };

export function PreviewButton({ onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  return (
    <MainButton
      title={language.modSalesReceipt.preview}
      iconBefore={{ name: 'eye', size: 18, color: WHITE }}
      onPress={onPress}
      containerStyle={[styles.place, { bottom: SPACE.l + bottom, right: SPACE.l + sideMargin }]}
      style={styles.face}
    />
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', height: 48, borderRadius: 24, ...SHADOW.raised },
  face: { borderRadius: 24, paddingHorizontal: SPACE.l, gap: SPACE.xs },
});
