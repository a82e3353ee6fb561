import { UPDATE_ORDER_PRODUCT_DETAIL_ACTION, UPDATE_ORDER_PRODUCT_QTY_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Icon,
  Input,
  InputMultiplier,
  Sum,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY2, PRIMARY_COLOR } from '@/theme';
import { toMoney } from '@/utils';
import { differs, lineSums } from './line';

/** One line of an order: its price, quantity and discount. */
export function EditOrderProduct() {
  const { reload, order, ...line } = useParams('TRANSACTION_NAVIGATOR', 'EDIT_ORDER_PRODUCT_SCREEN');
  const draft = useDraft({
    discount: line.discount || '0',
    isPercentage: false,
    price: line.price || '0',
    qty: line.qty || '0',
  });
  const { discount, isPercentage, price, qty } = draft.values;
  const sums = lineSums(draft.values);
  const place = { order_id: line.sales_order_id, id: line.id };
  const isChanged = differs(line, {
    qty,
    price,
    [isPercentage ? 'discount_percentage' : 'discount']: discount,
  });

  const save = () =>
    UPDATE_ORDER_PRODUCT_DETAIL_ACTION({
      ...place,
      discount: sums.discount,
      price,
      qty,
      note: line.note ?? '',
      serial_no: line.serial_no ?? '',
    });

  const kinds = [false, true].map((percentage) => (
    <Icon
      key={String(percentage)}
      name={percentage ? 'percent' : 'dollar-sign'}
      label={percentage ? 'percentage' : 'amount'}
      color={percentage === isPercentage ? PRIMARY_COLOR : GRAY2}
      active={percentage === isPercentage}
      onPress={() =>
        draft.set({
          isPercentage: percentage,
          discount: (percentage ? line.discount_percentage : line.discount) || '0',
        })
      }
    />
  ));

  return (
    <FormScreen reload={reload} onSave={isChanged ? save : undefined}>
      <Input
        decimal
        title={language.discount}
        currency={isPercentage ? undefined : order.currency_id}
        maxNumber={isPercentage ? 100 : sums.gross}
        value={discount}
        onChangeText={(value, _item, byUser) => byUser && draft.set({ discount: value })}
        renderRightComponent={() => kinds}
      />
      <Input decimal title={language.price} currency={order.currency_id} {...draft.text('price')} />
      <InputMultiplier decimal title={language.qty} {...draft.text('qty')} />
      <Sum
        isTotal
        label={language.totalPrice}
        value={`(${Number(qty)}) ${order.currency_id ?? ''} ${toMoney(sums.total)}`}
      />
      <DeleteRecord
        title={language.deleteProduct}
        reload={reload}
        onDelete={() => UPDATE_ORDER_PRODUCT_QTY_ACTION({ ...place, qty: 0 })}
      />
    </FormScreen>
  );
}
