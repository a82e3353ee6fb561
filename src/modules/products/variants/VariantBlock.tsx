import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { VariantRow } from '../shared/variants';
import { Icon } from '@/components/SharedComponents';
import { GRAY1, GRAY3, RED, SPACE, TextStyles } from '@/theme';

export type Bind<Values> = <Name extends keyof Values>(
  name: Name,
) => { value: Values[Name]; onChangeText: (value: Values[Name]) => void };

type Props<Values> = {
  row: VariantRow<Values>;
  onChange: (options: string[], change: Partial<Values>) => void;
  onRemove: (options: string[]) => void;
  children: (bind: Bind<Values>, row: VariantRow<Values>) => ReactNode;
};

function Block<Values>({ row, onChange, onRemove, children }: Props<Values>) {
  const options = row.variant_types;
  const bind: Bind<Values> = (name) => ({
    value: row[name],
    onChangeText: (value) => onChange(options, { [name]: value } as unknown as Partial<Values>),
  });
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        {options.map((option, index) => (
          <Text key={index} style={[TextStyles.semiBold, styles.option]}>
            {option}
          </Text>
        ))}
        <Icon
          name="trash-2"
          color={RED}
          label="delete"
          onPress={() => onRemove(options)}
          container={styles.bin}
        />
      </View>
      {children(bind, row)}
    </View>
  );
}

/** Memoised: there may be a hundred variants, and editing one must not re-render the rest. */
export const VariantBlock = memo(Block) as typeof Block;

const styles = StyleSheet.create({
  block: { gap: SPACE.m, padding: SPACE.m, borderWidth: 1, borderColor: GRAY1, borderRadius: 10 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  option: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.xs, borderRadius: 14, backgroundColor: GRAY3 },
  bin: { marginLeft: 'auto' },
});
