import { Input, InputList, lookupFailure, pickFrom, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { unitLabel } from './body';
import type { ProductLookups } from './useProductLookups';

type Props<Value> = {
  title: string;
  value: Value;
  onChange: (value: Value) => void;
  lookups: ProductLookups;
};

/** Filters names by the typed text. An exact match shows them all, so that another can be picked. */
function fitting(names: (string | null)[], typed: string) {
  const texts = names.filter((name) => name !== null);
  const wanted = texts.includes(typed) ? '' : typed.trim().toLowerCase();
  const found = texts.filter((text) => text.toLowerCase().includes(wanted)).map((value) => ({ value }));
  return found.length ? found : undefined;
}

export const failureOf = ({ phase, reload }: LoadedRecord<unknown>) => lookupFailure(phase, reload);

/** Accepts an existing group or the name of a new one. */
export const GroupField = ({ title, value, onChange, lookups }: Props<string>) => (
  <Input
    title={title}
    placeholder={language.modProduct.chooseNewGroup}
    value={value}
    onChangeText={onChange}
    replacesText
    alwaysShowSuggestions
    {...failureOf(lookups.groups)}
    suggestions={fitting(
      lookups.lists.groups.map(({ name }) => name),
      value,
    )}
  />
);

/** Accepts one of the service's units or a custom one. */
export const UnitField = ({
  title,
  value,
  onChange,
  lookups,
  disabled,
}: Props<string> & { disabled?: boolean }) => (
  <Input
    title={title}
    disabled={disabled}
    value={value}
    onChangeText={(text, picked) => {
      onChange(text);
      if (!picked) lookups.searchUnits(text);
    }}
    replacesText
    alwaysShowSuggestions
    {...failureOf(lookups.units)}
    suggestions={fitting(lookups.lists.units.map(unitLabel), value)}
  />
);

export function BrandField({ title, value, onChange, lookups }: Props<string>) {
  const brands = pickFrom(lookups.brands);
  const none = { id: '', name: '', value: language.productForm.noBrand };
  return (
    <InputList
      {...brands}
      title={title}
      placeholder={language.modGlobal.chooseBrand}
      value={value ? { value } : null}
      data={[...(value ? [none] : []), ...brands.data]}
      onChange={({ name }) => onChange(name)}
    />
  );
}

export function ConditionField({ title, value, onChange, lookups }: Props<Id>) {
  const { phase, reload } = lookups.conditions;
  const hasFailed = phase === 'failed';
  return (
    <InputList
      title={title}
      placeholder={language.productForm.chooseCondition}
      value={value ? { id: value } : null}
      data={lookups.lists.conditions.map(({ id, name }) => ({ id, value: name }))}
      errMsg={hasFailed && language.loadFailed}
      onPress={hasFailed ? () => void reload() : undefined}
      onChange={({ id }) => onChange(id)}
    />
  );
}
