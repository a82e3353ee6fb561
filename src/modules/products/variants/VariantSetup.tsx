import { useState, type ComponentProps, type ReactNode } from 'react';
import { rebuildRows, withOptions, type VariantRow, type VariantType } from '../shared/variants';
import { commaError, Fold, FormScreen, ModalConfirmDelete, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { TypeBlock } from './TypeBlock';
import { VariantBlock, type Bind } from './VariantBlock';

type Props<Values> = Pick<ComponentProps<typeof FormScreen>, 'record' | 'footField'> & {
  /** If there are none, the form starts with an empty one. */
  types?: VariantType[];
  /** Defaults to one row per combination of options. */
  rows?: VariantRow[];
  newRow: Values;
  /** Gets the new variants only. */
  onSave: (rows: VariantRow<Values>[], types: VariantType[]) => Promise<{ status: boolean }>;
  /** Combinations that already exist are neither shown nor saved. */
  isKnown?: (options: string[]) => boolean;
  /** The types that the product's other variants have: each new one needs an option of them. */
  neededTypes?: VariantType[];
  /** Disables Save until there is at least one new combination. */
  needsRows?: boolean;
  /** Looks up the existing options of a type by its name. */
  optionsOf?: (name: string) => string[];
  children: (bind: Bind<Values>, row: VariantRow<Values>) => ReactNode;
};

const MAX_TYPES = 5;
const newType: VariantType = { type_name: '', options: [] };

export function VariantSetup<Values extends object>(props: Props<Values>) {
  const { newRow, optionsOf, isKnown, children } = props;
  const [types, setTypes] = useState(props.types?.length ? props.types : [newType]);
  const [rows, setRows] = useState(
    () => (props.rows as VariantRow<Values>[] | undefined) ?? rebuildRows(types, [], newRow),
  );
  const added = rows.filter(({ variant_types }) => !isKnown?.(variant_types));
  const [unnamed, setUnnamed] = useState<number>();
  /** By type: the option that is being typed, or was refused. */
  const [typed, setTyped] = useState<Record<number, string>>({});
  const [deleted, setDeleted] = useState<number>();
  // One that is being named may have the name of another one for a moment.
  const isNeeded = ({ type_name }: VariantType, place: number) =>
    types.findIndex((type) => type.type_name === type_name) === place &&
    Boolean(props.neededTypes?.some((needed) => needed.type_name === type_name));
  const isWrong = (type: VariantType, place: number) =>
    commaError(type.type_name) ||
    commaError(typed[place]) ||
    (isNeeded(type, place) && type.options.length === 0);
  const canSave = (added.length > 0 || !props.needsRows) && unnamed === undefined && !types.some(isWrong);

  function change(next: VariantType[]) {
    setTypes(next);
    setRows(rebuildRows(next, rows, newRow, types));
  }
  const changeType = (place: number, part: Partial<VariantType>) =>
    types.map((type, index) => (index === place ? { ...type, ...part } : type));

  function rename(place: number, type_name: string) {
    setUnnamed(undefined);
    setTypes(changeType(place, { type_name }));
  }

  /** A type that the product has brings its options, unless the form shows it already. */
  function leaveName(place: number, name: string) {
    const isShown = types.some(
      ({ type_name }, index) => index !== place && type_name.toLowerCase() === name.toLowerCase(),
    );
    const options = isShown ? [] : (optionsOf?.(name) ?? []);
    if (options.length > 0) change(changeType(place, { type_name: name, options }));
  }

  function addOptions(place: number, more: string[]) {
    const { type_name = '', options = [] } = types[place] ?? {};
    const all = withOptions(options, more);
    if (!type_name) setUnnamed(place);
    else if (all.length > options.length) change(changeType(place, { options: all }));
  }

  const changeRow = (options: string[], part: Partial<Values>) =>
    setRows((before) => before.map((row) => (row.variant_types === options ? { ...row, ...part } : row)));
  const removeRow = (options: string[]) =>
    setRows((before) => before.filter((row) => row.variant_types !== options));

  return (
    <FormScreen
      record={props.record}
      footField={props.footField}
      onSave={canSave ? () => props.onSave(added, types) : undefined}
    >
      <Fold title={language.variantType} startsOpen>
        {types.map((type, place) => (
          <TypeBlock
            key={place}
            type={type}
            isNameMissing={place === unnamed}
            isNeeded={isNeeded(type, place)}
            onTyping={(option) => setTyped((before) => ({ ...before, [place]: option }))}
            onRename={(name) => rename(place, name)}
            onLeaveName={(name) => leaveName(place, name)}
            onAdd={(more) => addOptions(place, more)}
            onRemove={(at) =>
              change(changeType(place, { options: type.options.filter((_option, index) => index !== at) }))
            }
            onDelete={types.length > 1 && !isNeeded(type, place) ? () => setDeleted(place) : undefined}
          />
        ))}
        {types.length < MAX_TYPES && (
          <SideButton
            title={language.addVariantType}
            iconBefore={{ name: 'plus' }}
            textStyle={TextStyles.semiBold}
            onPress={() => setTypes([...types, newType])}
          />
        )}
      </Fold>
      {added.length > 0 && (
        <Fold title={`${language.variant} (${added.length})`} startsOpen>
          {added.map((row) => (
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
