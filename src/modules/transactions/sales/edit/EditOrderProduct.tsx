import { UPDATE_ORDER_PRODUCT_DETAIL_ACTION, UPDATE_ORDER_PRODUCT_QTY_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  InputMultiplier,
  ShareInput,
  submitTo,
  Sum,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toMoney } from '@/utils';
import { differsFromRecord } from './differs';
import { lineSums } from './line';

export function EditOrderProduct() {
  const { order, ...line } = useParams('TRANSACTION_NAVIGATOR', 'EDIT_ORDER_PRODUCT_SCREEN');
  const stored = { price: line.price || '0', qty: line.qty || '0' };
  const storedDiscount = (percentage: boolean) =>
    (percentage ? line.discount_percentage : line.discount) || '0';
  const draft = useDraft({ ...stored, discount: storedDiscount(false), isPercentage: false });
  const { discount, isPercentage, price, qty } = draft.values;
  const sums = lineSums(draft.values);
  const place = { order_id: line.sales_order_id, id: line.id };
  const isChanged = differsFromRecord(
    { ...stored, discount: storedDiscount(isPercentage) },
    { qty, price, discount },
  );

  const save = () =>
    submitTo(['order', order.id], () =>
      UPDATE_ORDER_PRODUCT_DETAIL_ACTION({
        ...place,
        discount: sums.discount,
        price,
        qty,
        note: line.note ?? '',
        serial_no: line.serial_no ?? '',
      }),
    );

  const turn = (percentage: boolean) =>
    draft.set({ isPercentage: percentage, discount: storedDiscount(percentage) });

  return (
    <FormScreen onSave={isChanged ? save : undefined}>
      <ShareInput
        title={language.discount}
        currency={order.currency_id}
        whole={sums.gross}
        value={discount}
        onChange={(value) => draft.set({ discount: value })}
        isPercentage={isPercentage}
        onSwitch={turn}
      />
      <Input decimal title={language.price} currency={order.currency_id} {...draft.text('price')} />
      <InputMultiplier decimal title={language.qty} {...draft.text('qty')} />
      <Sum
        isTotal
        label={language.totalPrice}
        value={`(${toMoney(qty)}) ${order.currency_id ?? ''} ${toMoney(sums.total)}`}
      />
      <DeleteRecord
        title={language.deleteProduct}
        onDelete={() =>
          submitTo(['order', order.id], () => UPDATE_ORDER_PRODUCT_QTY_ACTION({ ...place, qty: 0 }))
        }
      />
    </FormScreen>
  );
}
