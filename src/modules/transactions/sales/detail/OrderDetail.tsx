import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  copyToClipboard,
  UPDATE_OPEN_ORDER_STATUS_ACTION,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteButton,
  DocumentRow,
  Icon,
  LoadSave,
  ModalConfirmCancel,
  PaidBadge,
  Page,
  useDocument,
  useEditing,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { IcZemtak } from '@/theme';
import { isOn, toMoney, wait } from '@/utils';
import { CLOSED_SOURCES, OPEN_SOURCES } from '../lists/OrderRow';
import { isClosed, readOrderOf } from '../orderRules';
import { OrderBadge } from '../StatusBadges';
import { CardAttachments } from './CardAttachments';
import { CardOrderProducts } from './CardOrderProducts';
import { FranchiseNotice } from './FranchiseNotice';
import { OrderFacts, OrderNotes } from './OrderFacts';
import { OrderFoot } from './OrderFoot';
import { ShippingFacts } from './ShippingFacts';

/** One order, from its first line to its last payment. */
export function OrderDetail() {
  const { id, status, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_ORDER_SCREEN');
  const document = useDocument<SalesOrderRecord>(() => readOrderOf(status)(id), { key: id, reload });
  const order = document.data;
  const host = { reload: document.reload, update: document.update };
  const refresh = () => void document.reload();
  const editing = useEditing();
  const [isCancelling, setCancelling] = useState(false);
  const [isFranchisorNext, setFranchisorNext] = useState(false);

  const send = (next: string) =>
    document.change(async () => {
      const result = await UPDATE_OPEN_ORDER_STATUS_ACTION({ order_id: id, status: next });
      const waits =
        isOn(order?.is_transaction_franchisor_franchisee) &&
        order?.franchisor_next_step_status?.status === 'S';
      if (!result.status && waits) void wait(500).then(() => setFranchisorNext(true));
      return result;
    });

  /** To call an order off is asked once more, however it was chosen. */
  async function setStatus(next: string) {
    if (next !== 'X') return send(next);
    setCancelling(true);
    return false;
  }

  return (
    <View style={styles.screen}>
      <LoadSave load={document.isBusy} />
      <Page record={document} foot={order && <OrderFoot order={order} reload={refresh} />}>
        {order && (
          <>
            <Head order={order} />
            <OrderFacts order={order} document={document} editing={editing} setStatus={setStatus} />
            <CardOrderProducts order={order} {...host} />
            <ShippingFacts order={order} reload={refresh} />
            <OrderNotes order={order} document={document} editing={editing} />
            <CardAttachments order={order} {...host} />
            {!isClosed(order) && (
              <DeleteButton
                title={language.salesOrder.cancel}
                iconBefore={undefined}
                disabled={document.isBusy}
                onPress={() => setCancelling(true)}
              />
            )}
          </>
        )}
      </Page>
      <ModalConfirmCancel
        isVisible={isCancelling}
        onClose={() => setCancelling(false)}
        onConfirm={() => void send('X')}
        text={language.salesOrder.cancelQuestion}
      />
      <FranchiseNotice isVisible={isFranchisorNext} onClose={() => setFranchisorNext(false)} />
    </View>
  );
}

function Head({ order }: { order: SalesOrderRecord }) {
  const sources = isClosed(order) ? CLOSED_SOURCES : OPEN_SOURCES;
  const rest = Number(order.credit_outstanding_amount) || 0;
  const money = (text?: string) => [order.currency_id, text || '-'].filter(Boolean).join(' ');
  return (
    <DocumentRow
      picture={sources[order.order_source ?? ''] ?? IcZemtak}
      number={order.order_no}
      date={order.order_date}
      status={
        <>
          <OrderBadge of={order} />
          <Icon
            name="copy"
            label="copy"
            onPress={() => void copyToClipboard(order.order_no)}
            container={styles.copy}
          />
        </>
      }
      facts={[
        {
          label: language.total,
          value: money(order.ftotal_amount),
          badge: <PaidBadge paid={order.is_paid} />,
        },
        ...(rest > 0 ? [{ label: language.rest, value: money(toMoney(rest)) }] : []),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  copy: { width: 32, marginHorizontal: -8 },
});
