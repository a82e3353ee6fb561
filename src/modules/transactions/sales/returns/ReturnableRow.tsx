import { StyleSheet, View } from 'react-native';
import { CheckBox, InputList, InputMultiplier, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { returnLimit } from '../../shared/returnLimit';
import type { ChosenLine } from './returned';

type Props = { line: ChosenLine; onChange: (change: Partial<ChosenLine>) => void };

export function ReturnableRow({ line, onChange }: Props) {
  const { isTablet } = useScreen();
  const { selected, qty, unit, product_uom } = line;
  const name = line.product_combo_name || line.product_item || '-';
  const units = (product_uom?.uoms ?? []).map((one) => ({ ...one, value: one.uom_name }));
  const unitField = unit && units.some(({ value }) => value) && (
    <InputList
      data={units}
      value={{ id: unit.id, value: unit.uom_name }}
      onChange={({ id, uom_name }) => onChange({ unit: { id, uom_name } })}
      container={isTablet ? styles.unitBeside : undefined}
    />
  );
  return (
    <View style={[styles.card, selected && styles.selected]}>
      <View style={styles.row}>
        <CheckBox
          value={selected}
          label={name}
          labelStyle={TextStyles.semiBold}
          onChange={(on) => onChange({ selected: on })}
          container={styles.name}
        />
        {isTablet && unitField}
        <InputMultiplier
          decimal
          maxNumber={returnLimit(line.sales_order_item_qty, unit?.id === product_uom?.default_uom?.id)}
          value={qty}
          placeholder={language.qty}
          onChangeText={(next) => onChange({ qty: next })}
          container={styles.qty}
        />
      </View>
      {!isTablet && unitField}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACE.s,
    padding: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY1,
    borderRadius: 10,
    backgroundColor: WHITE,
  },
  selected: { borderColor: PRIMARY_COLOR },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACE.m },
  name: { flex: 1 },
  qty: { width: 136 },
  unitBeside: { width: 160 },
});
