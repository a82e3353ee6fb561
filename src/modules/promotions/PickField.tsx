import { useState } from 'react';
import { View } from 'react-native';
import type { Named } from '@/actions/ServiceFacade';
import { Chips, FindField, InputList, MultiPick, pickLabel } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import { sameId } from '@/utils';
import { pickers, type Picker, type PickerName } from './pickers';

export type PickFieldProps = {
  of: PickerName;
  title?: string;
  chosen: Named[];
  onChange: (chosen: Named[]) => void;
  disabled?: boolean;
  /** What is chosen shows elsewhere. */
  hasNoChips?: boolean;
};

const withText = (chosen: Named[]) => chosen.map((one) => ({ ...one, value: one.name }));
const named = (chosen: Named[]) => chosen.map((one) => ({ id: one.id, name: pickLabel(one) }));

/** Collects several records in a dialog. */
export function PickField({ of, title, chosen, onChange, disabled, hasNoChips }: PickFieldProps) {
  const picker: Picker = pickers[of];
  const [isOpen, setOpen] = useState(false);
  const shownTitle = title ?? textOf(picker.title);
  return (
    <>
      <InputList
        multi
        title={shownTitle}
        placeholder={textOf(picker.placeholder)}
        disabled={disabled}
        value={hasNoChips ? [] : withText(chosen)}
        onChange={(next) => onChange(named(next))}
        onPress={() => setOpen(true)}
      />
      <MultiPick
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        title={textOf(picker.placeholder)}
        action={picker.read}
        query={picker.find}
        selected={chosen}
        onSelect={(next) => onChange(named(next))}
      />
    </>
  );
}

/** Collects several records by their names, one after the other. */
export function TypedPickField({ of, title, chosen, onChange, disabled, hasNoChips }: PickFieldProps) {
  const picker: Picker = pickers[of];
  function add(found?: Named) {
    if (found && !chosen.some(({ id }) => sameId(id, found.id))) onChange([...chosen, ...named([found])]);
  }
  return (
    <View>
      {!disabled && (
        <FindField
          title={title ?? textOf(picker.title)}
          placeholder={textOf(picker.placeholder)}
          searchOnMount={false}
          read={picker.read}
          query={picker.query}
          searchBy={picker.searchBy}
          textOf={({ name }) => name}
          onPick={add}
        />
      )}
      {!hasNoChips && (
        <Chips
          chosen={withText(chosen)}
          onRemove={disabled ? undefined : ({ id }) => onChange(chosen.filter((one) => !sameId(one.id, id)))}
        />
      )}
    </View>
  );
}
