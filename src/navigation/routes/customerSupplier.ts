import type { CustomerSatisfactionResult } from '@/actions/customers';
import type { DepositTransactionRecord } from '@/actions/deposits';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Shown } from './params';

export type CustomerSupplierRoutes = {
  CUSTOMER_FORM_SCREEN: Add;
  SUPPLIER_FORM_SCREEN: Add;
  CUSTOMER_DETAIL_SCREEN: Shown & { from_form?: boolean };
  DEPOSIT_CUSTOMER_SCREEN: { item: Item };
  DETAIL_DEPOSIT_CUSTOMER_SCREEN: { item: DepositTransactionRecord };
  SUPPLIER_DETAIL_SCREEN: Shown & { from_form?: boolean };
  CUSTOMER_METER_DETAIL_SCREEN: Shown<CustomerSatisfactionResult>;
};

export const CustomerSupplierNavigator = makeStack<CustomerSupplierRoutes>({
  CUSTOMER_FORM_SCREEN: {
    screen: screen(() => import('@/modules/people/customers/CustomerForm'), 'CustomerForm'),
    header: 'form',
    title: 'addCustomer',
  },
  SUPPLIER_FORM_SCREEN: {
    screen: screen(() => import('@/modules/people/suppliers/SupplierForm'), 'SupplierForm'),
    header: 'form',
    title: 'addSupplier',
  },
  CUSTOMER_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/people/customers/CustomerDetail'), 'CustomerDetail'),
    header: 'detail',
  },
  DEPOSIT_CUSTOMER_SCREEN: {
    screen: screen(() => import('@/modules/deposits/customer/CustomerDeposit'), 'CustomerDeposit'),
    header: 'detail',
    title: 'deposit',
  },
  DETAIL_DEPOSIT_CUSTOMER_SCREEN: {
    screen: screen(
      () => import('@/modules/deposits/customer/CustomerDepositDetail'),
      'CustomerDepositDetail',
    ),
    header: 'detail',
    title: { text: 'Detail Deposit' },
  },
  SUPPLIER_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/people/suppliers/SupplierDetail'), 'SupplierDetail'),
    header: 'detail',
  },
  CUSTOMER_METER_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/people/satisfaction/CustomerMeterDetail'), 'CustomerMeterDetail'),
    header: 'detail',
  },
});
