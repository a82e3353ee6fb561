import { StyleSheet, Text, View } from 'react-native';
import type { ScopeRow } from '@/actions/ServiceFacade';
import { Icon, InputMultiplier } from '@/components/SharedComponents';
import { GRAY3, RED, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { PickField, TypedPickField } from '../PickField';
import type { Generation } from './promotion';
import { pickedOf, quantityOf, rowOf, scopes, withQuantity, type ScopeName } from './scopes';

type Props = {
  of: ScopeName;
  generation: Generation;
  title?: string;
  rows: ScopeRow[];
  onChange: (rows: ScopeRow[]) => void;
  /** One quantity for everything stands elsewhere. */
  hasQuantity: boolean;
  disabled?: boolean;
};

/** Goods of a promotion, each with its quantity. */
export function ScopeField({ of, generation, title, rows, onChange, hasQuantity, disabled }: Props) {
  const scope = scopes[of];
  const Field = generation === 'new' ? TypedPickField : PickField;
  const isOf = (id: unknown) => (row: ScopeRow) => sameId(pickedOf(row, scope).id, id);
  if (disabled && rows.length === 0) return null;
  return (
    <View>
      <Field
        hasNoChips
        of={scope.picker}
        title={title}
        disabled={disabled}
        chosen={rows.map((row) => pickedOf(row, scope))}
        onChange={(chosen) =>
          onChange(chosen.map((picked) => rows.find(isOf(picked.id)) ?? rowOf(picked, scope)))
        }
      />
      {rows.map((row, place) => (
        <View key={`${pickedOf(row, scope).id} ${place}`} style={styles.row}>
          <Text numberOfLines={2} style={[TextStyles.semiBold, styles.name]}>
            {row.name}
          </Text>
          {hasQuantity && (
            <InputMultiplier
              minNumber={1}
              disabled={disabled}
              value={quantityOf(row, scope)}
              onChangeText={(quantity) =>
                onChange(rows.map((one) => (one === row ? withQuantity(row, scope, quantity) : one)))
              }
              container={styles.quantity}
            />
          )}
          {!disabled && (
            <Icon
              name="x"
              color={RED}
              label="delete"
              onPress={() => onChange(rows.filter((one) => one !== row))}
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
