import {
  ADD_RETURN_PURCHASE_ACTION,
  GET_REFUNDABLE_PURCHASE_RECEIPT_ACTION,
  GET_SUPPLIERS_ACTION,
  type SupplierRecord,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  LookupField,
  PartnerField,
  useDraft,
  useToday,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

/** Creates a purchase return; its items are added on its detail screen. */
export function ReturnForm() {
  const today = useToday();
  const { values, set, text } = useDraft({
    return_date: undefined as string | undefined,
    notes: '',
    supplier: undefined as SupplierRecord | undefined,
    receipt: undefined as ListOption | undefined,
  });
  const { return_date = today, notes, supplier, receipt } = values;

  const save = () =>
    ADD_RETURN_PURCHASE_ACTION({
      supplier_id: supplier?.id,
      return_date,
      order_id: receipt?.id,
      notes,
    });

  return (
    <FormScreen onSave={receipt && save}>
      <InputDate
        title={language.returnDate}
        maximumDate={today}
        value={return_date}
        onChange={(date) => set({ return_date: date })}
      />
      <PartnerField
        title={language.supplier}
        desc={language.search_by_name_email_phone}
        value={supplier?.name}
        read={GET_SUPPLIERS_ACTION}
        onPick={(picked) =>
          // Changing the supplier clears the goods receipt.
          picked && set({ supplier: picked, receipt: sameId(picked.id, supplier?.id) ? receipt : undefined })
        }
      />
      <LookupField<{ id: Id; purchase_no: string }>
        title={language.purchases.goodsReceipt}
        parent={supplier?.id ?? null}
        read={() => GET_REFUNDABLE_PURCHASE_RECEIPT_ACTION({ supplier_id: supplier?.id, per_page: 1000 })}
        textOf={({ purchase_no }) => purchase_no}
        value={receipt}
        onChange={({ id, value }) => set({ receipt: { id, value } })}
      />
      <Input title={language.notes} multiline {...text('notes')} />
    </FormScreen>
  );
}
