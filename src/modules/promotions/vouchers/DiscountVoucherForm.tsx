import { ADD_DISCOUNT_VOUCHER_ACTION } from '@/actions/ServiceFacade';
import { voucherBody } from './voucher';
import { VoucherForm } from './VoucherForm';

export const DiscountVoucherForm = () => (
  <VoucherForm
    onSave={({ values }, to_store_id) => ADD_DISCOUNT_VOUCHER_ACTION(voucherBody(values, to_store_id))}
  />
);
