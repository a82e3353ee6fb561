import { GET_REFUNDABLE_ORDERS_ACTION, type ReturnSource } from '@/actions/ServiceFacade';
import { InputList, LookupField, pickFrom, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { CustomerField, customerText } from '../edit/CustomerField';

type Order = NonNullable<ReturnSource['order']>;

type Props = { source: ReturnSource; onChange: (source: ReturnSource) => void };

/** The customer and order of a return. A sale without a customer stays selected when its return gets one. */
export function ReturnSourceFields({ source: { customer, order }, onChange }: Props) {
  const field = {
    title: language.orders,
    value: order ? { id: order.id, value: order.order_no } : null,
    onChange: ({ id, order_no }: Order) => onChange({ customer, order: { id, order_no } }),
  };
  return (
    <>
      <CustomerField
        value={customerText(customer)}
        onPick={(picked) => onChange({ customer: picked, order })}
      />
      {customer ? (
        <LookupField<Order>
          {...field}
          parent={customer.id}
          read={() => GET_REFUNDABLE_ORDERS_ACTION({ customer_id: customer.id, per_page: 1000 })}
          textOf={({ order_no }) => order_no}
        />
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
