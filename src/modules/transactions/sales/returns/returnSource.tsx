import { useState } from 'react';
import { GET_REFUNDABLE_ORDERS_ACTION, type CustomerRecord } from '@/actions/ServiceFacade';
import { RowsField, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { CustomerField, customerText } from '../edit/CustomerField';

type Order = { id: Id; order_no: string };
type Start = { customer?: CustomerRecord; order?: Pick<Order, 'id'> };

/** The customer and order of a return. The order stays selected only while it belongs to that customer. */
export function useReturnSource(start: Start = {}) {
  const [customer, setCustomer] = useState(start.customer);
  const [picked, setOrder] = useState(start.order);
  const orders = useRecord<Order[]>(
    () =>
      GET_REFUNDABLE_ORDERS_ACTION(
        customer ? { customer_id: customer.id, per_page: 1000 } : { is_simple_paginate: 1 },
      ),
    { key: customer?.id },
  );
  const order = orders.data?.find(({ id }) => sameId(id, picked?.id));
  return { customer, setCustomer, orders, order, setOrder };
}

type Props = {
  source: ReturnType<typeof useReturnSource>;
  /** Called when an order is picked. */
  onOrder?: (order: Order) => void;
};

export const ReturnSourceFields = ({ source, onOrder }: Props) => (
  <>
    <CustomerField value={customerText(source.customer)} onPick={source.setCustomer} />
    <RowsField
      title={language.orders}
      rows={source.orders}
      textOf={({ order_no }) => order_no}
      value={source.order && { id: source.order.id, value: source.order.order_no }}
      onChange={(order) => {
        source.setOrder(order);
        onOrder?.(order);
      }}
    />
  </>
);
