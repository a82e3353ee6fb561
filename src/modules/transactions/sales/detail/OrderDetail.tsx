import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  copyToClipboard,
  UPDATE_OPEN_ORDER_STATUS_ACTION,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteButton,
  DocumentRow,
  Icon,
  useDocument,
  useEditing,
  useParams,
  type OpenDocument,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { IcZemtak } from '@/theme';
import { isOn, wait } from '@/utils';
import { dueFacts } from '../../amounts';
import { DocumentPage } from '../../DocumentPage';
import { useStatusChange } from '../../useStatusChange';
import { CLOSED_SOURCES, OPEN_SOURCES } from '../lists/OrderRow';
import { isClosed, readOrderOf } from '../orderRules';
import { OrderBadge } from '../StatusBadges';
import { CardAttachments } from './CardAttachments';
import { CardOrderProducts } from './CardOrderProducts';
import { FranchiseNotice } from './FranchiseNotice';
import { OrderFacts, OrderNotes } from './OrderFacts';
import { OrderFoot } from './OrderFoot';
import { ShippingFacts } from './ShippingFacts';

export function OrderDetail() {
  const { id, status, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_ORDER_SCREEN');
  const document = useDocument<SalesOrderRecord>(() => readOrderOf(status)(id), {
    key: ['order', id],
    reload,
  });
  return (
    <DocumentPage
      document={document}
      foot={(order) => <OrderFoot order={order} reload={() => void document.reload()} />}
    >
      {(order) => <Order order={order} document={document} />}
    </DocumentPage>
  );
}

type Props = { order: SalesOrderRecord; document: OpenDocument<SalesOrderRecord> };

function Order({ order, document }: Props) {
  const host = { reload: document.reload, change: document.change, isBusy: document.isBusy };
  const editing = useEditing();
  const [isFranchisorNext, setFranchisorNext] = useState(false);

  const send = (status: string) =>
    document.change(async () => {
      const result = await UPDATE_OPEN_ORDER_STATUS_ACTION({ order_id: order.id, status });
      const waits =
        isOn(order.is_transaction_franchisor_franchisee) && order.franchisor_next_step_status?.status === 'S';
      if (!result.status && waits) void wait(500).then(() => setFranchisorNext(true));
      return result;
    });
  const { setStatus, question } = useStatusChange(send, { X: language.salesOrder.cancelQuestion });

  return (
    <>
      <Head order={order} />
      <OrderFacts order={order} document={document} editing={editing} setStatus={setStatus} />
      <CardOrderProducts order={order} {...host} />
      <ShippingFacts order={order} reload={() => void document.reload()} isBusy={document.isBusy} />
      <OrderNotes order={order} document={document} editing={editing} />
      <CardAttachments order={order} {...host} />
      {!isClosed(order) && (
        <DeleteButton
          title={language.salesOrder.cancel}
          iconBefore={undefined}
          disabled={document.isBusy}
          onPress={() => void setStatus('X')}
        />
      )}
      {question}
      <FranchiseNotice isVisible={isFranchisorNext} onClose={() => setFranchisorNext(false)} />
    </>
  );
}

function Head({ order }: { order: SalesOrderRecord }) {
  const sources = isClosed(order) ? CLOSED_SOURCES : OPEN_SOURCES;
  return (
    <DocumentRow
      picture={sources[order.order_source ?? ''] ?? IcZemtak}
      number={order.order_no}
      date={order.order_date}
      status={
        <>
          <OrderBadge document={order} />
          <Icon
            name="copy"
            label="copy"
            onPress={() => void copyToClipboard(order.order_no)}
            container={styles.copy}
          />
        </>
      }
      facts={dueFacts(order, order.credit_outstanding_amount)}
    />
  );
}

const styles = StyleSheet.create({ copy: { width: 32, marginHorizontal: -8 } });
