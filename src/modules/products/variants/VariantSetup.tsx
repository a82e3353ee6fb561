import { useState, type ReactNode } from 'react';
import {
  rebuildRows,
  variantLabel,
  type VariantBody,
  type VariantRow,
  type VariantSetupParams,
  type VariantType,
} from '@/components/products/variants';
import { Fold, FormScreen, ModalConfirmDelete, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { TypeBlock } from './TypeBlock';
import { VariantBlock, type Bind } from './VariantBlock';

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

  const changeRow = (options: string[], part: Partial<Values>) =>
    setRows((before) => before.map((row) => (row.variant_types === options ? { ...row, ...part } : row)));
  const removeRow = (options: string[]) =>
    setRows((before) => before.filter((row) => row.variant_types !== options));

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
          {rows.map((row) => (
            <VariantBlock key={row.variant_types.join()} row={row} onChange={changeRow} onRemove={removeRow}>
              {children}
            </VariantBlock>
          ))}
        </Fold>
      )}
      <ModalConfirmDelete
        isVisible={deleted !== undefined}
        text={language.delete_variant_type_info}
        btnYesText={language.delete}
        onClose={() => setDeleted(undefined)}
        onConfirm={() => {
          setUnnamed(undefined);
          change(types.filter((_type, place) => place !== deleted));
        }}
      />
    </FormScreen>
  );
}
