import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  rebuildRows,
  variantLabel,
  type VariantBody,
  type VariantRow,
  type VariantSetupParams,
  type VariantType,
} from '@/components/products/variants';
import { Fold, FormScreen, Icon, ModalConfirmDelete, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY3, RED, SPACE, TextStyles } from '@/theme';
import { TypeBlock } from './TypeBlock';

/** Binds a field to a value of its row. */
export type Bind<Values> = <Name extends keyof Values>(
  name: Name,
) => { value: Values[Name]; onChangeText: (value: Values[Name]) => void };

type Props<Values> = {
  params: VariantSetupParams;
  newRow: Values;
  toBody: (row: VariantRow<Values>, label: string) => VariantBody;
  /** The options of a type whose name is known. */
  optionsOf?: (name: string) => string[];
  /** What is to be said of each variant. */
  children: (bind: Bind<Values>, row: VariantRow<Values>) => ReactNode;
};

const MOST_TYPES = 5;
const newType: VariantType = { type_name: '', options: [] };

/** What the variants of a new product differ in, and a block for each of them. Saving hands them to the form. */
export function VariantSetup<Values extends object>(props: Props<Values>) {
  const { params, newRow, toBody, optionsOf, children } = props;
  const [types, setTypes] = useState(params.types?.length ? params.types : [newType]);
  const [rows, setRows] = useState((params.initialVariants ?? []) as VariantRow<Values>[]);
  const [unnamed, setUnnamed] = useState<number>();
  const [deleted, setDeleted] = useState<number>();

  function change(next: VariantType[]) {
    setTypes(next);
    setRows(rebuildRows(next, rows, newRow));
  }
  const changeType = (place: number, part: Partial<VariantType>) =>
    types.map((type, index) => (index === place ? { ...type, ...part } : type));

  function rename(place: number, type_name: string) {
    setUnnamed(undefined);
    const options = optionsOf?.(type_name) ?? [];
    if (options.length) change(changeType(place, { type_name, options }));
    else setTypes(changeType(place, { type_name }));
  }

  function addOptions(place: number, added: string[]) {
    const { type_name = '', options = [] } = types[place] ?? {};
    const all = [...new Set([...options, ...added])];
    if (!type_name) setUnnamed(place);
    else if (all.length > options.length) change(changeType(place, { options: all }));
  }

  async function save() {
    const label = variantLabel(types);
    params.setInitialVariants?.(
      rows.map((row) => toBody(row, label)),
      rows,
      types,
    );
    return { status: true };
  }

  return (
    <FormScreen onSave={save}>
      <Fold title={language.variantType} startsOpen>
        {types.map((type, place) => (
          <TypeBlock
            key={place}
            type={type}
            isNameMissing={place === unnamed}
            onRename={(name) => rename(place, name)}
            onAdd={(added) => addOptions(place, added)}
            onRemove={(at) =>
              change(changeType(place, { options: type.options.filter((_option, index) => index !== at) }))
            }
            onDelete={types.length > 1 ? () => setDeleted(place) : undefined}
          />
        ))}
        {types.length < MOST_TYPES && (
          <SideButton
            title={language.addVariantType}
            iconBefore={{ name: 'plus' }}
            textStyle={TextStyles.semiBold}
            onPress={() => setTypes([...types, newType])}
          />
        )}
      </Fold>
      {rows.length > 0 && (
        <Fold title={`${language.variant} (${rows.length})`} startsOpen>
          {rows.map((row, place) => (
            <View key={row.variant_types.join()} style={styles.row}>
              <View style={styles.head}>
                {row.variant_types.map((option, index) => (
                  <Text key={index} style={[TextStyles.semiBold, styles.option]}>
                    {option}
                  </Text>
                ))}
                <Icon
                  name="trash-2"
                  color={RED}
                  label="delete"
                  onPress={() => setRows(rows.filter((one) => one !== row))}
                  container={styles.bin}
                />
              </View>
              {children(
                (name) => ({
                  value: row[name],
                  onChangeText: (value) =>
                    setRows((before) =>
                      before.map((one, index) => (index === place ? { ...one, [name]: value } : one)),
                    ),
                }),
                row,
              )}
            </View>
          ))}
        </Fold>
      )}
      <ModalConfirmDelete
        isVisible={deleted !== undefined}
        text={language.delete_variant_type_info}
        btnYesText={language.delete}
        onClose={() => setDeleted(undefined)}
        onConfirm={() => change(types.filter((_type, place) => place !== deleted))}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACE.m, padding: SPACE.m, borderWidth: 1, borderColor: GRAY1, borderRadius: 10 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  option: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.xs, borderRadius: 14, backgroundColor: GRAY3 },
  bin: { marginLeft: 'auto' },
});
