import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GREEN1, GREEN_LIGHT2, RED, RED_LIGHT, SPACE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';

type Props = { name: string; isAccepted: boolean; onClose: () => void };

/** A dismissible banner that says whether an integration request was accepted or rejected. */
export function ApprovalBanner({ name, isAccepted, onClose }: Props) {
  const { acceptedInteg, rejectedInteg } = language.modMarketplace;
  const [before, after] = isAccepted ? acceptedInteg : rejectedInteg;
  return (
    <View style={[styles.box, { backgroundColor: isAccepted ? GREEN_LIGHT2 : RED_LIGHT }]}>
      <Icon name={isAccepted ? 'check-circle' : 'x-circle'} color={isAccepted ? GREEN1 : RED} />
      <Text style={[TextStyles.regular, styles.text]}>{`${before} ${name} ${after}`}</Text>
      <Icon name="x" label="done" onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.xs,
    borderRadius: 10,
  },
  text: { flex: 1, paddingVertical: SPACE.s },
});
