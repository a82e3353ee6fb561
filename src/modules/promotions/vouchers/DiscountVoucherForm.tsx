import { ADD_DISCOUNT_VOUCHER_ACTION } from '@/actions/ServiceFacade';
import { VoucherForm } from './VoucherForm';

export const DiscountVoucherForm = () => <VoucherForm onSave={ADD_DISCOUNT_VOUCHER_ACTION} />;
