import {
  isFieldRelevant,
  PRODUCT_FIELDS,
  type FieldName,
  type FieldRows,
  type ProductFormState,
} from '../../shared/fields';
import { language, textOf } from '@/languages';
import { formatWithLocale, isOn, toMoney } from '@/utils';

/** A field's display text; none for an empty value. */
function displayText(name: FieldName, values: ProductFormState, currency: string) {
  const value = values[name];
  const isShare = name === 'comission' && isOn(values.isComissionPercentage);
  switch (PRODUCT_FIELDS[name].kind) {
    case 'flag':
    case 'none':
      return '';
    case 'money':
      return toMoney(value, 2, currency);
    case 'commission':
      return value ? toMoney(value, 2, isShare ? undefined : currency) + (isShare ? '%' : '') : '';
    case 'number':
    case 'decimal':
      return value ? toMoney(value) : '';
    case 'date': {
      const { isOut, isComing } = language.productDetail;
      const hasCome = String(value) <= formatWithLocale();
      return `${formatWithLocale(String(value), 'd MMMM yyyy')}\n${hasCome ? isOut : isComing}`;
    }
    default:
      return Array.isArray(value) ? value.join(', ') : String(value);
  }
}

/** Splits fields into label/value facts and the flags that are on. */
export function splitFacts(fields: FieldRows, values: ProductFormState, currency: string) {
  const names = fields.flat().filter((name) => isFieldRelevant(name, values));
  const titleOf = (name: FieldName) => textOf(PRODUCT_FIELDS[name].title);
  return {
    facts: names
      .map((name) => ({ label: titleOf(name), text: displayText(name, values, currency) }))
      .filter(({ text }) => text),
    flags: names.filter((name) => PRODUCT_FIELDS[name].kind === 'flag' && isOn(values[name])).map(titleOf),
  };
}
