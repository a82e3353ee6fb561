/*
 * Shows the sale that belongs to a marketplace order, opens it, and lets its status be changed or
 * the sale be deleted. Both changes take the same path: a dialog supplies the request, `send`
 * holds it back for a moment, and the caller's `change` runs it and reads the order again. Nothing
 * is updated locally, so the badge shows a new status only once the order has come back through
 * the props.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  POST_SALES_BUKALAPAK_BULK_DELETE_ACTION,
  POST_SALES_BUKALAPAK_UPDATE_STATUS_ORDER_ACTION,
  type BukalapakOrder,
  type OrderStatus,
} from '@/actions/ServiceFacade';
import {
  Icon,
  ModalConfirmDelete,
  ModalOptions,
  Section,
  SideButton,
  StatusBadge,
  Touch,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { GRAY3, GRAY_DARK, GREEN1, IcZemtak, RED, SPACE, TextStyles } from '@/theme';
import { wait } from '@/utils';
import { openSalesOrder } from '../openSalesOrder';

/**
 * The keys are the codes sent to the service, and their order here is the order of the choices in
 * the status dialog. Being a `Record` over `OrderStatus`, the table fails to compile if a code is
 * left out.
 */
const STATUSES: Record<OrderStatus, { text: TextKey; color: string }> = {
  P: { text: 'modGlobal.pending', color: '#FF931E' },
  A: { text: 'modGlobal.confirmed', color: '#2BC5F4' },
  S: { text: 'modGlobal.shipping2', color: '#2BC5F4' },
  T: { text: 'modGlobal.shipped', color: '#2BC5F4' },
  Z: { text: 'modGlobal.completed', color: GREEN1 },
  X: { text: 'modGlobal.cancel', color: RED },
};

type Props = {
  order: BukalapakOrder;
  reload: () => void;
  /** Sends a change of the order and reads it again. */
  change: (send: () => Promise<{ status: boolean }>) => Promise<boolean>;
};

/** The order in the store's own sales that was made from this one. */
export function SaleSection({ order, reload, change }: Props) {
  // One state serves both dialogs, so they cannot be open together.
  const [open, setOpen] = useState<'status' | 'delete'>();
  const close = () => setOpen(undefined);
  // Two ids are in use: a status change names the sale by `order_id_zemtak`, while the deletion
  // names the marketplace order by `id` and relies on `only_delete_order_zemtak: 1` to limit it to
  // the sale.
  const { id, order_id_zemtak, seller_bukalapak_id: store_seller_id } = order;
  // The cast does not check anything: a missing or unknown code gives undefined here, and the
  // badge is then left out.
  const status = STATUSES[order.status_code_zemtak as OrderStatus];

  // `change` is called at once, and the wait sits inside the function it gets, so only the request
  // is delayed until the dialog has gone. The boolean result is dropped, as nothing here depends
  // on it.
  const send = (request: () => Promise<{ status: boolean }>) =>
    void change(async () => {
      await wait(AFTER_DIALOG);
      return request();
    });

  return (
    <Section
      title={language.marketplaces.inStore}
      action={
        <Icon name="trash-2" color={RED} label="marketplaces.deleteSale" onPress={() => setOpen('delete')} />
      }
    >
      <Touch onPress={() => openSalesOrder(order, reload)} style={styles.sale}>
        <Image source={IcZemtak} contentFit="contain" style={styles.logo} />
        <Text style={[TextStyles.semiBold, styles.number]}>{order.invoice_zemtak || '-'}</Text>
        {status && <StatusBadge text={textOf(status.text)} color={status.color} />}
        <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />
      </Touch>
      <View style={styles.buttons}>
        <SideButton
          title={language.marketplaces.changeStatus}
          textStyle={TextStyles.semiBold}
          onPress={() => setOpen('status')}
        />
      </View>
      <ModalOptions
        isVisible={open === 'status'}
        onClose={close}
        options={(Object.keys(STATUSES) as OrderStatus[]).map((status_code_zemtak) => ({
          option: textOf(STATUSES[status_code_zemtak].text),
          icon: { name: 'circle', source: 'fa', size: 20, color: STATUSES[status_code_zemtak].color },
          handler: () => {
            close();
            send(() =>
              POST_SALES_BUKALAPAK_UPDATE_STATUS_ORDER_ACTION(
                { order_id_zemtak, status_code_zemtak },
                { store_seller_id },
              ),
            );
          },
        }))}
      />
      <ModalConfirmDelete
        isVisible={open === 'delete'}
        onClose={close}
        onConfirm={() =>
          send(() =>
            POST_SALES_BUKALAPAK_BULK_DELETE_ACTION([{ id, store_seller_id, only_delete_order_zemtak: 1 }]),
          )
        }
        text={language.marketplaces.deleteSaleQuestion}
      />
    </Section>
  );
}

const AFTER_DIALOG = 500;

const styles = StyleSheet.create({
  sale: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  logo: { width: 28, height: 28 },
  number: { flex: 1 },
  arrow: { width: 20 },
  buttons: { paddingBottom: SPACE.m },
});
