import {
  DELETE_DISCOUNT_VOUCHER_ACTION,
  EDIT_DISCOUNT_VOUCHER_ACTION,
  GET_DISCOUNT_VOUCHER_DETAIL_ACTION,
  type DiscountVoucherRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { VoucherForm } from './VoucherForm';

export function DiscountVoucherDetail() {
  const { id } = useParams('VOUCHER_DISCOUNT_NAVIGATOR', 'DISCOUNT_VOUCHER_DETAIL_SCREEN').data;
  const read = () => GET_DISCOUNT_VOUCHER_DETAIL_ACTION(id);
  const record = useRecord<DiscountVoucherRecord>(read, { key: id });
  const may = useMay('discount_coupons');
  return (
    <VoucherForm
      data={record.data}
      record={record}
      read={read}
      isLocked={!may('update')}
      onSave={(body) => EDIT_DISCOUNT_VOUCHER_ACTION(body, id)}
    >
      {may('destroy') && (
        <DeleteRecord
          question={language.modDiscount.deleteConfirmDisc}
          onDelete={() => DELETE_DISCOUNT_VOUCHER_ACTION(id)}
        />
      )}
    </VoucherForm>
  );
}
