import { useState } from 'react';
import { GET_REFUNDABLE_ORDERS_ACTION, type ReturnSource } from '@/actions/ServiceFacade';
import { InputList, pickFrom, RowsField, usePagedList, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { CustomerField, customerText } from '../edit/CustomerField';

type Order = NonNullable<ReturnSource['order']>;

/** The customer and order of a return. The order stays selected only while it belongs to that customer. */
export function useReturnSource(start: ReturnSource = {}) {
  const [customer, setCustomer] = useState(start.customer);
  const [picked, setOrder] = useState(start.order);
  const ofCustomer = useRecord<Order[]>(
    () => GET_REFUNDABLE_ORDERS_ACTION({ customer_id: customer?.id, per_page: 1000 }),
    { key: customer?.id, enabled: customer !== undefined },
  );
  const order = customer ? ofCustomer.data?.find(({ id }) => sameId(id, picked?.id)) : picked;
  return { customer, setCustomer, ofCustomer, order, setOrder };
}

type Props = {
  source: ReturnType<typeof useReturnSource>;
  /** Called when an order is picked. */
  onOrder?: (order: Order) => void;
};

export function ReturnSourceFields({ source, onOrder }: Props) {
  const { customer, order } = source;
  const field = {
    title: language.orders,
    value: order ? { id: order.id, value: order.order_no } : null,
    onChange({ id, order_no }: Order) {
      source.setOrder({ id, order_no });
      onOrder?.({ id, order_no });
    },
  };
  return (
    <>
      <CustomerField value={customerText(customer)} onPick={source.setCustomer} />
      {customer ? (
        <RowsField {...field} rows={source.ofCustomer} textOf={({ order_no }) => order_no} />
      ) : (
        <AnyOrderField {...field} />
      )}
    </>
  );
}

type FieldProps = {
  title: string;
  value: { id: Id; value: string } | null;
  onChange: (order: Order) => void;
};

/** Searches all orders that can be returned, those without a customer too. */
function AnyOrderField(field: FieldProps) {
  const orders = usePagedList<Order>(GET_REFUNDABLE_ORDERS_ACTION, { query: { is_simple_paginate: 1 } });
  return <InputList {...pickFrom(orders, ({ order_no }) => order_no)} {...field} />;
}
