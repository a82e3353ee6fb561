import { StyleSheet, Text, View } from 'react-native';
import { Icon, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props = { icon: string; label: string; value?: string | null; onPress?: () => void };

export const BrandFact = ({ icon, label, value, onPress }: Props) => (
  <Touch onPress={value ? onPress : undefined} style={styles.row}>
    <Icon name={icon} color={GRAY_DARK} container={styles.icon} />
    <View style={styles.texts}>
      <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
      <Text style={[TextStyles.semiBold, onPress && { color: value ? PRIMARY_COLOR : GRAY_DARK }]}>
        {value || language.notYet}
      </Text>
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  icon: { width: 24 },
  texts: { flex: 1, gap: 2 },
});
