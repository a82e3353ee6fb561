import { StyleSheet, Text, View } from 'react-native';
import { Icon, InputMultiplier, Touch } from '@/components/SharedComponents';
import { GRAY3, RED, SPACE, TextStyles } from '@/theme';

type RowProps = {
  title?: string | null;
  /** Shown below the title; empty values are skipped. */
  details: (string | null | undefined | false)[];
  backgroundColor?: string;
  qty: number;
  /** The handlers are absent in a read-only row. */
  onQty?: (qty: number) => void;
  onPress?: () => void;
  onRemove?: () => void;
};

export const GoodsRow = ({ title, details, backgroundColor, qty, onQty, onPress, onRemove }: RowProps) => (
  <View style={[styles.row, backgroundColor ? { backgroundColor } : null]}>
    {onRemove && <Icon name="x" color={RED} label="delete" onPress={onRemove} container={styles.remove} />}
    <Touch onPress={onPress} pressedOpacity={0.7} style={styles.texts}>
      <Text style={TextStyles.semiBold}>{title}</Text>
      {details.filter(Boolean).map((text, index) => (
        <Text key={index} style={TextStyles.regularSmallGreyDark}>
          {text}
        </Text>
      ))}
    </Touch>
    {onQty ? (
      <InputMultiplier
        aria-label={title ?? undefined}
        keepsNumber
        value={qty}
        onChangeText={onQty}
        container={styles.stepper}
      />
    ) : (
      <Text style={TextStyles.semiBold}>{qty}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    marginHorizontal: -SPACE.l,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  remove: { width: 32, marginLeft: -SPACE.s },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 96, minHeight: 40, justifyContent: 'center', gap: 2 },
  // Beside a large number there is no room for a name, so the stepper goes below it.
  stepper: { width: 136, marginLeft: 'auto' },
});
