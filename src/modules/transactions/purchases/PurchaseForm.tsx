import { ADD_PURCHASE_ACTION, GET_SUPPLIERS_ACTION, type SupplierRecord } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  InputPhone,
  PartnerField,
  useDraft,
  useToday,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { useSaveTyped } from '../shared/contact';
import { CurrencyField } from '../shared/CurrencyField';
import { NewOrKnown } from '../shared/NewOrKnown';

/** Creates a purchase; products, payments and goods receipt are added on its detail screen. */
export function PurchaseForm() {
  const currency_id = useSelectedStore().currency_id;
  const today = useToday();
  const { values, set, text } = useDraft({
    purchase_date: undefined as string | undefined,
    notes: '',
    supplier: undefined as SupplierRecord | undefined,
    typed: '',
    isNew: false,
    name: '',
    email: '',
    phone: '',
  });
  const { purchase_date = today, notes, supplier, typed, isNew, name, email, phone } = values;
  const isTyped = !isNew && !supplier && typed.trim() !== '';

  const save = (found = supplier) =>
    ADD_PURCHASE_ACTION({
      purchase_date,
      currency_id,
      notes,
      ...(isNew
        ? { supplier_name: name.trim(), supplier_email: email.trim(), supplier_phone: phone }
        : { supplier_id: found?.id }),
    });

  const { field, saveTyped } = useSaveTyped({ typed, read: GET_SUPPLIERS_ACTION, onNew: set, save });
  const canSave = isNew ? name.trim() : supplier;

  return (
    <FormScreen onSave={isTyped ? saveTyped : canSave ? () => save() : undefined}>
      <NewOrKnown
        isNew={isNew}
        typed={typed}
        field={field}
        onChange={set}
        addText={language.add_new_supplier}
        heading={language.newSupplier}
        known={(adding) => (
          <PartnerField
            title={language.supplier}
            desc={language.search_by_name_email_phone}
            value={supplier?.name}
            read={GET_SUPPLIERS_ACTION}
            onPick={(picked) => set({ supplier: picked })}
            adding={adding}
          />
        )}
      >
        <Input title={language.name} {...text('name')} />
        <Input title={language.email} keyboardType="email-address" {...text('email')} />
        <InputPhone title={language.phone} {...text('phone')} />
      </NewOrKnown>
      <InputDate
        title={language.purchaseDate}
        maximumDate={today}
        value={purchase_date}
        onChange={(date) => set({ purchase_date: date })}
      />
      <CurrencyField />
      <Input title={language.notes} multiline {...text('notes')} />
    </FormScreen>
  );
}
