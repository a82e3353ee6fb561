import { StyleSheet, Text, View } from 'react-native';
import { Icon, InputMultiplier, isMeantForList } from '@/components/SharedComponents';
import { GRAY3, RED, SPACE, TextStyles } from '@/theme';
import { PickerField } from '../PickerField';
import { newItem, quantityOf, scopes, type ScopeItem, type ScopeName } from './scopes';

type Props = {
  kind: ScopeName;
  isTyped: boolean;
  title?: string;
  rows: ScopeItem[];
  onChange: (rows: ScopeItem[]) => void;
  hasQuantity: boolean;
  disabled?: boolean;
};

export function ScopeField({ kind, isTyped, title, rows, onChange, hasQuantity, disabled }: Props) {
  if (disabled && rows.length === 0) return null;
  return (
    <View>
      <PickerField
        hasNoChips
        kind={scopes[kind].picker}
        isTyped={isTyped}
        title={title}
        disabled={disabled}
        picked={rows}
        onPick={(picked) => onChange(picked.map((one) => rows.find((row) => row === one) ?? newItem(one)))}
      />
      {rows.map((row, place) => (
        <View key={`${row.id} ${place}`} style={styles.row}>
          <Text numberOfLines={2} style={[TextStyles.semiBold, styles.name]}>
            {row.name}
          </Text>
          {hasQuantity && (
            <InputMultiplier
              aria-label={row.name}
              disabled={disabled}
              value={quantityOf(row, scopes[kind])}
              onChangeText={(quantity) =>
                onChange(rows.map((one) => (one === row ? { ...row, qty: String(quantity) } : one)))
              }
              container={styles.quantity}
            />
          )}
          {!disabled && (
            <Icon
              name="x"
              color={RED}
              label="delete"
              onPress={() => isMeantForList() || onChange(rows.filter((one) => one !== row))}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderBottomWidth: 1,
    borderColor: GRAY3,
  },
  name: { flex: 1 },
  quantity: { width: 132, paddingVertical: SPACE.xs },
});
