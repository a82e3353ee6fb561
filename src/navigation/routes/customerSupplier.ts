import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Shown } from './params';

export type CustomerSupplierRoutes = {
  CUSTOMER_FORM_SCREEN: Add;
  SUPPLIER_FORM_SCREEN: Add;
  CUSTOMER_DETAIL_SCREEN: Shown & { from_form?: boolean };
  DEPOSIT_CUSTOMER_SCREEN: { item: Item };
  DETAIL_DEPOSIT_CUSTOMER_SCREEN: { item: Item };
  SUPPLIER_DETAIL_SCREEN: Shown & { from_form?: boolean };
  CUSTOMER_METER_DETAIL_SCREEN: Shown;
};

/** Customers and suppliers. */
export const CustomerSupplierNavigator = makeStack<CustomerSupplierRoutes>({
  CUSTOMER_FORM_SCREEN: { screen: later, header: 'form', title: 'addCustomer' },
  SUPPLIER_FORM_SCREEN: { screen: later, header: 'form', title: 'addSupplier' },
  CUSTOMER_DETAIL_SCREEN: { screen: later, header: 'detail' },
  DEPOSIT_CUSTOMER_SCREEN: { screen: later, header: 'detail', title: 'deposit' },
  DETAIL_DEPOSIT_CUSTOMER_SCREEN: { screen: later, header: 'detail', title: { text: 'Detail Deposit' } },
  SUPPLIER_DETAIL_SCREEN: { screen: later, header: 'detail' },
  CUSTOMER_METER_DETAIL_SCREEN: { screen: later, header: 'detail' },
});
