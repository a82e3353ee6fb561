import { StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '@/languages';
import { GRAY1, SPACE, TextStyles } from '@/theme';
import { EditIcon } from '../media/Icon';

type Props = {
  label: string;
  value?: string | null;
  /** Secondary text below the label. */
  hint?: string | null;
  color?: string;
  /** Styles the row as the grand total. */
  isTotal?: boolean;
  /** Shows an edit button in place of the value. */
  onEdit?: () => void;
  editLabel?: TextKey;
};

/** A subtotal or total row below a document's line items. */
export function Sum({ label, value, hint, color, isTotal, onEdit, editLabel = 'edit' }: Props) {
  return (
    <View style={[styles.row, isTotal && styles.total]}>
      <View style={styles.texts}>
        <Text style={isTotal ? TextStyles.bold1 : TextStyles.regular14GreyDark}>{label}</Text>
        {hint ? <Text style={TextStyles.regularSmallGreyDark}>{hint}</Text> : null}
      </View>
      {onEdit ? (
        <EditIcon label={editLabel} onPress={onEdit} container={styles.edit} />
      ) : (
        <Text style={[isTotal ? TextStyles.bold1 : TextStyles.semiBold, color ? { color } : null]}>
          {value || '-'}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  total: { minHeight: 48, marginTop: SPACE.xs, borderTopWidth: 1, borderTopColor: GRAY1 },
  texts: { flex: 1 },
  edit: { width: 36, height: 36, marginRight: -SPACE.s },
});
