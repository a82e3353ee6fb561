import { InputList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';

/** The currency field of a new document; the store's currency is the only option. */
export function CurrencyField() {
  const { currency_id, currency_name } = useSelectedStore();
  const currency = { id: currency_id, value: `${currency_name ?? ''} (${currency_id ?? ''})`.trim() };
  return <InputList title={language.currency} data={[currency]} value={currency} />;
}
