import { StyleSheet } from 'react-native';
import { UPDATE_PURCHASE_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  ImageFallback,
  Input,
  submitTo,
  Sum,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readNumber, toMoney } from '@/utils';

export function EditPurchaseProduct() {
  const line = useParams('TRANSACTION_NAVIGATOR', 'EDIT_PURCHASE_PRODUCT_SCREEN');
  const { values, isChanged, text } = useDraft({ qty: line.qty || '0', price: line.price || '0' });
  const place = { id: line.purchase_order_id, pk: line.id };

  const save = () =>
    submitTo(['purchase', place.id], () =>
      UPDATE_PURCHASE_PRODUCT_ACTION({ ...place, ...values, expired_date: line.expired_date }),
    );

  return (
    <FormScreen
      // A quantity of 0 removes the line.
      question={Number(values.qty) === 0 ? language.confirm_delete : undefined}
      onSave={isChanged ? save : undefined}
    >
      <ImageFallback uri={line.product_photo_md} wrapperStyle={styles.centred} style={styles.picture} />
      <Input decimal title={language.qty} {...text('qty')} />
      <Input decimal title={language.buyPrice} currency={line.currency_id || true} {...text('price')} />
      <Sum
        isTotal
        label={language.totalPrice}
        value={isChanged ? toMoney(readNumber(values.qty) * readNumber(values.price)) : line.famount}
      />
      <DeleteRecord
        title={language.deleteProduct}
        onDelete={() =>
          submitTo(['purchase', place.id], () => UPDATE_PURCHASE_PRODUCT_ACTION({ ...place, qty: 0 }))
        }
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  picture: { width: 80, height: 80, borderRadius: 10 },
});
