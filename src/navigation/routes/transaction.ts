import type { IncomeExpenseRecord, TransactionTypeRecord } from '@/actions/cash';
import type { SalesOrderLine, SalesOrderRecord } from '@/actions/orders';
import type { PurchaseLine, PurchaseReturnLine, ReturnablePurchaseLine } from '@/actions/purchases';
import type { ReturnSource, SalesReturnLine, SalesReturnRecord } from '@/actions/salesReturns';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Shown, Titled } from './params';

/** An order or a purchase; its status decides which endpoint has it. */
type Document = Shown & { status?: string };

export type TransactionRoutes = {
  FORM_TRANSACTION_TYPE_SCREEN: Add;
  DETAIL_TRANSACTION_TYPE_SCREEN: Shown<TransactionTypeRecord>;
  FORM_TRANSACTION_SCREEN: Titled & { type?: string; isEdit?: boolean; id?: Id };
  DETAIL_TRANSACTION_SCREEN: Titled & Pick<IncomeExpenseRecord, 'id' | 'amount' | 'notes'>;
  FORM_PURCHASE_SCREEN: Add;
  PURCHASE_PAYMENT_SCREEN: { id: Id; status?: string };
  DETAIL_PURCHASE_SCREEN: Document;
  PAYMENT_JOURNAL_SETTING_SCREEN: Add;
  EDIT_PURCHASE_PRODUCT_SCREEN: Shown<PurchaseLine>;
  FORM_RETURN_PURCHASE_SCREEN: Add;
  DETAIL_PURCHASE_RETURN_SCREEN: Shown;
  RETURN_PURCHASE_ADD_ITEM_SCREEN: Titled &
    Partial<PurchaseReturnLine & ReturnablePurchaseLine> & {
      edit?: boolean;
    };
  RETURN_PAYMENT_SCREEN: { id: Id };
  FORM_ORDER_SCREEN: Add;
  DETAIL_ORDER_SCREEN: Document;
  FORM_RETURN_ORDER_SCREEN: Add;
  DETAIL_RETURN_ORDER_SCREEN: Shown & { source?: ReturnSource };
  CHANGE_DROPSHIP_SCREEN: SalesOrderRecord;
  CHANGE_SHIPPING_DESTINATION_SCREEN: SalesOrderRecord;
  CHANGE_SHIPPING_STATUS_SCREEN: SalesOrderRecord;
  ORDER_PAYMENT_SCREEN: { id: Id; status?: string };
  EDIT_ORDER_PRODUCT_SCREEN: Shown<SalesOrderLine> & { order: SalesOrderRecord };
  ADD_RETURN_ORDER_PRODUCT_SCREEN: { return_id: Id };
  EDIT_RETURN_ORDER_PRODUCT_SCREEN: Shown<SalesReturnLine> & { retur: SalesReturnRecord };
  SHOPEE_ORDER_SCREEN: undefined;
};

export const TransactionNavigator = makeStack<TransactionRoutes>({
  FORM_TRANSACTION_TYPE_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/cash/types/TransactionTypeForm'),
      'TransactionTypeForm',
    ),
    header: 'form',
    title: 'addTransactionType',
  },
  DETAIL_TRANSACTION_TYPE_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/cash/types/TransactionTypeDetail'),
      'TransactionTypeDetail',
    ),
    header: 'detail',
  },
  FORM_TRANSACTION_SCREEN: {
    screen: screen(() => import('@/modules/transactions/cash/entries/TransactionForm'), 'TransactionForm'),
    header: 'form',
  },
  DETAIL_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/cash/entries/TransactionDetail'),
      'TransactionDetail',
    ),
    header: 'detail',
  },
  FORM_PURCHASE_SCREEN: {
    screen: screen(() => import('@/modules/transactions/purchases/PurchaseForm'), 'PurchaseForm'),
    header: 'form',
    title: 'addPurchase',
  },
  PURCHASE_PAYMENT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/purchases/payment/PurchasePayment'),
      'PurchasePayment',
    ),
    header: 'form',
    title: 'payment',
  },
  DETAIL_PURCHASE_SCREEN: {
    screen: screen(() => import('@/modules/transactions/purchases/detail/PurchaseDetail'), 'PurchaseDetail'),
    header: 'detail',
  },
  PAYMENT_JOURNAL_SETTING_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/purchases/payment/PaymentJournalSetting'),
      'PaymentJournalSetting',
    ),
    header: 'form',
    title: 'setAccount',
  },
  EDIT_PURCHASE_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/purchases/detail/EditPurchaseProduct'),
      'EditPurchaseProduct',
    ),
    header: 'detail',
  },
  FORM_RETURN_PURCHASE_SCREEN: {
    screen: screen(() => import('@/modules/transactions/purchases/returns/ReturnForm'), 'ReturnForm'),
    header: 'form',
    title: 'addReturn',
  },
  DETAIL_PURCHASE_RETURN_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/purchases/returns/ReturnPurchaseDetail'),
      'ReturnPurchaseDetail',
    ),
    header: 'detail',
  },
  RETURN_PURCHASE_ADD_ITEM_SCREEN: {
    screen: screen(() => import('@/modules/transactions/purchases/returns/AddReturnItem'), 'AddReturnItem'),
    header: 'detail',
  },
  RETURN_PAYMENT_SCREEN: {
    screen: screen(() => import('@/modules/transactions/purchases/returns/ReturnPayment'), 'ReturnPayment'),
    header: 'form',
    title: 'payment',
  },
  FORM_ORDER_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/edit/OrderForm'), 'OrderForm'),
    header: 'form',
    title: 'newOrder',
  },
  DETAIL_ORDER_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/detail/OrderDetail'), 'OrderDetail'),
    header: 'detail',
    isPerRecord: true,
  },
  FORM_RETURN_ORDER_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/returns/ReturnOrderForm'), 'ReturnOrderForm'),
    header: 'form',
    title: 'addReturn',
  },
  DETAIL_RETURN_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/returns/ReturnOrderDetail'),
      'ReturnOrderDetail',
    ),
    header: 'detail',
  },
  CHANGE_DROPSHIP_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/edit/ChangeDropship'), 'ChangeDropship'),
    header: 'detail',
    title: 'dropship',
  },
  CHANGE_SHIPPING_DESTINATION_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/edit/ChangeShippingDestination'),
      'ChangeShippingDestination',
    ),
    header: 'detail',
    title: 'shippingDestination',
  },
  CHANGE_SHIPPING_STATUS_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/edit/ChangeShippingStatus'),
      'ChangeShippingStatus',
    ),
    header: 'detail',
    title: 'shippingStatus',
  },
  ORDER_PAYMENT_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/edit/OrderPayment'), 'OrderPayment'),
    header: 'form',
    title: 'payment',
  },
  EDIT_ORDER_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/edit/EditOrderProduct'), 'EditOrderProduct'),
    header: 'detail',
  },
  ADD_RETURN_ORDER_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/transactions/sales/returns/AddReturnProduct'), 'AddReturnProduct'),
    header: 'form',
    title: 'addProduct',
  },
  EDIT_RETURN_ORDER_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/returns/ChangeReturnProduct'),
      'ChangeReturnProduct',
    ),
    header: 'detail',
  },
  SHOPEE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/shopee/ShopeeOrder'),
      'ShopeeOrder',
    ),
    header: 'form',
    title: { text: 'Shopee Order' },
  },
});
