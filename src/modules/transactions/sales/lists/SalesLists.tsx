/*
 * Holds the four sales lists (open, completed, cancelled and returned orders) together with the
 * filter sheets they use. The three order lists pass a read action and a filter to FilteredList
 * and draw each record with OrderRow; returns go through ReturnList instead. Tapping a row or the
 * add button leaves for a screen of TRANSACTION_NAVIGATOR.
 */
import {
  GET_CANCELLED_ORDERS_ACTION,
  GET_COMPLETED_ORDERS_ACTION,
  GET_OPEN_ORDERS_ACTION,
  GET_RETURN_ORDERS_ACTION,
} from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ReturnList } from '../../ReturnList';
import { FilteredList } from '../../shared/FilteredList';
import { filterSheet } from '../../shared/filterSheet';
import { usePeriodBar } from '../../shared/usePeriodBar';
import { ORDER_STATUSES } from '../orderRules';
import { OrderBadge, ReturnBadge } from '../StatusBadges';
import { MarketplaceStrip } from './MarketplaceStrip';
import { CLOSED_SOURCES, OPEN_SOURCES, OrderRow } from './OrderRow';

/**
 * Takes Z and X out and keeps the rest, so a status added to ORDER_STATUSES also turns up in the
 * open orders' filter.
 */
const { Z: _completed, X: _cancelled, ...open } = ORDER_STATUSES;

/**
 * The keys are the fields to sort by and the values name their labels. The second argument adds a
 * choice of status, which the other two sheets lack.
 */
const ModalFilterOpenOrder = filterSheet(
  { order_no: 'number', customer_name: 'customer', order_date: 'date', is_paid: 'payment' },
  open,
);
/**
 * Shared by the completed and the cancelled list, so a change here affects both.
 */
const ModalFilterOrder = filterSheet({
  order_no: 'number',
  customer_name: 'customer',
  order_date: 'date',
  total_amount: 'total',
});
/**
 * Returns have their own number and date fields, so the order sheet's keys would not fit them.
 */
const ModalFilterReturn = filterSheet({
  return_no: 'number',
  customer_name: 'customer',
  return_date: 'date',
  total_amount: 'total',
});

/**
 * `as const` keeps 'desc' a literal type instead of widening it to string.
 */
const latestFirst = { sort_column: 'order_date', sort_type: 'desc' } as const;

/**
 * Has no initial sort of its own, unlike the completed and cancelled lists.
 */
export const OpenOrders = () => (
  <FilteredList
    read={GET_OPEN_ORDERS_ACTION}
    Filter={ModalFilterOpenOrder}
    empty={language.emptyLists.openOrders}
    top={<MarketplaceStrip />}
    addLabel="newOrder"
    onAdd={() => NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_ORDER_SCREEN' })}
  >
    {(order) => <OrderRow order={order} sources={OPEN_SOURCES} status={<OrderBadge document={order} />} />}
  </FilteredList>
);

/** A search ignores the period. */
export const CompletedOrderList = () => (
  <FilteredList
    read={GET_COMPLETED_ORDERS_ACTION}
    searchBy={(search) => ({ search, start_date: undefined, end_date: undefined })}
    sort={latestFirst}
    Filter={ModalFilterOrder}
    {...usePeriodBar(language.emptyLists.completedOrders)}
  >
    {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
  </FilteredList>
);

/**
 * Takes its logos from the closed codes, as completed orders do, but has no period bar, so it
 * passes the empty text itself.
 */
export const CancelledOrderList = () => (
  <FilteredList
    read={GET_CANCELLED_ORDERS_ACTION}
    sort={latestFirst}
    Filter={ModalFilterOrder}
    empty={language.emptyLists.cancelledOrders}
  >
    {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
  </FilteredList>
);

/**
 * The return is spread after `title`, so a `title` field on the record would win over the return
 * number.
 */
export const ReturnOrderList = () => (
  <ReturnList
    read={GET_RETURN_ORDERS_ACTION}
    partner={({ customer_text }) => ({ label: language.customer, value: customer_text })}
    Badge={ReturnBadge}
    Filter={ModalFilterReturn}
    onAdd={() => NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_RETURN_ORDER_SCREEN' })}
    onOpen={(retur) =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', {
        screen: 'DETAIL_RETURN_ORDER_SCREEN',
        params: { title: retur.return_no, ...retur },
      })
    }
  />
);
