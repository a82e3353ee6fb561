import {
  commaError,
  Input,
  InputDate,
  InputWords,
  Pair,
  SwitchLabel,
  type Draft,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { CommissionInput } from './CommissionInput';
import {
  isFieldRelevant,
  PRODUCT_FIELDS,
  type FieldName,
  type FieldRows,
  type ProductFormState,
} from './fields';
import { BrandField, ConditionField, failureOf, GroupField, UnitField } from './lookupFields';
import type { ProductLookups } from './useProductLookups';

export type ProductDraft = Pick<Draft<ProductFormState>, 'values' | 'set'>;

type Props = { draft: ProductDraft; fields: FieldRows; lookups: ProductLookups };

/** Renders the given product fields, each with the input for its kind. */
export function ProductFields({ draft, fields, lookups }: Props) {
  const isOnlineShop = isOn(useSelectedStore().is_onlineshop);
  const { values } = draft;
  const isShown = (name: FieldName) => {
    if (name === 'sameSellPrice') return isOnlineShop;
    if (name === 'sellPriceOnline') return !isOnlineShop || !isOn(values.sameSellPrice);
    return PRODUCT_FIELDS[name].kind !== 'none' && isFieldRelevant(name, values);
  };
  return fields.map((row) => {
    const names = [row].flat().filter(isShown);
    const drawn = names.map((name) => (
      <ProductField key={name} name={name} draft={draft} lookups={lookups} />
    ));
    return names.length > 1 ? <Pair key={names.join()}>{drawn}</Pair> : drawn;
  });
}

type FieldProps = { name: FieldName; draft: ProductDraft; lookups: ProductLookups };

function ProductField({ name, draft, lookups }: FieldProps) {
  const field: { kind: string; title: TextKey; desc?: TextKey } = PRODUCT_FIELDS[name];
  const value = draft.values[name];
  const set = (next: unknown) => draft.set({ [name]: next });
  const isPerVariant = name === 'stockQty' && isOn(draft.values.hasVariant);
  const desc = isPerVariant ? 'productForm.stockPerVariant' : field.desc;
  const look = { title: textOf(field.title), desc: desc && textOf(desc), disabled: isPerVariant };
  const number = { ...look, value: value as number, onChangeText: set };
  const text = { ...look, value: value as string, onChange: set };

  switch (field.kind) {
    case 'text':
      return <Input {...look} value={value as string} onChangeText={set} />;
    case 'longText':
      return <Input {...look} multiline value={value as string} onChangeText={set} />;
    case 'number':
      return <Input number {...number} />;
    case 'decimal':
      return <Input decimal {...number} />;
    case 'money':
      return <Input decimal currency {...number} />;
    case 'commission':
      return (
        <CommissionInput
          value={value as number}
          onChange={set}
          isPercentage={isOn(draft.values.isComissionPercentage)}
          onSwitch={(isPercentage) => draft.set({ isComissionPercentage: isPercentage ? 1 : 0 })}
        />
      );
    case 'flag':
      return (
        <SwitchLabel
          label={look.title}
          desc={look.desc}
          value={isOn(value)}
          onSwitch={(on) => set(on ? 1 : 0)}
        />
      );
    case 'date':
      return <InputDate placeholder={language.choose_date} {...text} />;
    case 'words':
    case 'collections': {
      const words = value as string[];
      return (
        <InputWords
          {...look}
          {...(field.kind === 'collections' && failureOf(lookups.collections))}
          words={words}
          offered={
            field.kind === 'collections'
              ? lookups.lists.collections.flatMap(({ name }) => (!name || commaError(name) ? [] : name))
              : []
          }
          onAdd={(added) => set([...words, ...added])}
          onRemove={(place) => set(words.filter((_word, index) => index !== place))}
        />
      );
    }
    case 'group':
      return <GroupField {...text} lookups={lookups} />;
    case 'brand':
      return <BrandField {...text} lookups={lookups} />;
    case 'unit':
      return <UnitField {...text} lookups={lookups} />;
    case 'condition':
      return <ConditionField {...text} lookups={lookups} />;
    default:
      return null;
  }
}
