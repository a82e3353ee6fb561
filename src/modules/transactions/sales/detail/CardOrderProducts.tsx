import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ADD_ORDER_COMBO_ITEM_ACTION,
  ADD_ORDER_ITEM_ACTION,
  UPDATE_ORDER_PRODUCT_DISCOUNT_ACTION,
  UPDATE_ORDER_SHIPPING_COST_ACTION,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import {
  afterDialog,
  ModalSelectProduct,
  Section,
  SideButton,
  Sum,
  useStack,
  type DocumentHost,
  type ProductPickResult,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn, readNumber } from '@/utils';
import { inCurrency } from '../../amounts';
import { canChangeLines } from '../orderRules';
import { DiscountDialog } from './DiscountDialog';
import { CODE, discountBody, packetBody, productsBody } from './lineBodies';
import { OrderLine } from './OrderLine';
import { ShippingCost } from './ShippingCost';
import { lineTitle } from '../../shared/lineTexts';
import { NoOrderLines, OrderSums } from '../../shared/OrderSums';

type Props = DocumentHost & { order: SalesOrderRecord };
type Open = 'product' | 'packet' | 'discount' | 'shipping';

/** An order's lines and totals. Each change is saved at once. */
export function CardOrderProducts({ order, reload, change, isBusy }: Props) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const [open, setOpen] = useState<Open>();
  const close = () => setOpen(undefined);
  const canChange = canChangeLines(order);
  // These editors start from figures that a pending change is about to replace.
  const canEdit = canChange && !isBusy;
  const { currency_id, orderitems = [] } = order;

  const add = (picked: ProductPickResult) =>
    afterDialog(
      () =>
        void change(() =>
          picked.combo
            ? ADD_ORDER_COMBO_ITEM_ACTION(packetBody(order.id, picked))
            : ADD_ORDER_ITEM_ACTION(productsBody(order.id, picked)),
        ),
      300,
    );

  const courier = [order.shipping_courier_name, order.shipping_service_type].filter(Boolean).join(' ');

  return (
    <Section title={`${language.productOrder} (${orderitems.length})`}>
      {orderitems.map((line) => (
        <OrderLine
          key={line.id}
          line={line}
          currency={currency_id}
          isObligatory={isOn(order.must_buy)}
          onPress={
            canEdit
              ? () =>
                  stack.navigate('EDIT_ORDER_PRODUCT_SCREEN', {
                    ...line,
                    currency_id,
                    title: lineTitle(line),
                    reload,
                    order,
                  })
              : undefined
          }
        />
      ))}
      {orderitems.length === 0 && <NoOrderLines />}
      {canChange && (
        <View style={styles.buttons}>
          {(['product', 'packet'] as const).map((kind) => (
            <SideButton
              key={kind}
              title={kind === 'product' ? language.product : language.productPackage}
              iconBefore={{ name: 'plus', color: PRIMARY_COLOR, container: styles.plus }}
              onPress={() => setOpen(kind)}
              containerStyle={styles.button}
              textStyle={TextStyles.semiBoldBlueDark}
            />
          ))}
        </View>
      )}
      <OrderSums
        order={order}
        subtotal={order.order_amount}
        onEditDiscount={canEdit ? () => setOpen('discount') : undefined}
      >
        <Sum
          label={language.shipping}
          hint={courier}
          value={inCurrency(order, order.fshipping_cost)}
          onEdit={canChange ? () => setOpen('shipping') : undefined}
          editLabel="salesOrder.shippingCost"
        />
      </OrderSums>

      <ModalSelectProduct isVisible={open === 'product'} onClose={close} onSubmit={add} />
      <ModalSelectProduct productPackage isVisible={open === 'packet'} onClose={close} onSubmit={add} />
      <DiscountDialog
        isVisible={open === 'discount'}
        onClose={close}
        currency={currency_id}
        max={readNumber(order.order_amount)}
        onSave={(discount) =>
          change(
            () => UPDATE_ORDER_PRODUCT_DISCOUNT_ACTION(discountBody(order, discount), discount.kind !== CODE),
            { press: `discount ${JSON.stringify(discount)}` },
          )
        }
      />
      <ShippingCost
        orderId={order.id}
        currency={currency_id}
        isVisible={open === 'shipping'}
        onClose={close}
        onSave={({ rate, cost }) =>
          change(
            () =>
              UPDATE_ORDER_SHIPPING_COST_ACTION({
                order_id: order.id,
                shipping_cost: cost,
                shipping_courier_id: rate.id,
                shipping_service_type: rate.type_name ?? '',
              }),
            { press: `shipping ${rate.id} ${rate.type_name} ${cost}` },
          )
        }
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACE.m, paddingVertical: SPACE.m },
  button: { flex: 1 },
  plus: { width: 24 },
});
