import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UPDATE_OPEN_PURCHASE_STATUS_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import {
  DeleteButton,
  DocumentRow,
  LoadSave,
  ModalConfirmCancel,
  Page,
  PaidBadge,
  useChange,
  useDocument,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toMoney } from '@/utils';
import { isClosed, readPurchaseOf } from '../purchaseRules';
import { PurchaseBadge } from '../StatusBadges';
import { CardAttachments } from './CardAttachments';
import { CardOrderProducts } from './CardOrderProducts';
import { FranchiseOrder } from './FranchiseOrder';
import { PurchaseFacts } from './PurchaseFacts';
import { PurchaseFoot } from './PurchaseFoot';
import { Receipt } from './Receipt';

/** One purchase, from its first line to its receipt and its last payment. */
export function PurchaseDetail() {
  const { id, status, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_PURCHASE_SCREEN');
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const read = readPurchaseOf(status);
  const document = useDocument<PurchaseRecord>(() => read(id), {
    key: [id, isClosed({ status }) && status],
    reload,
  });
  const close = useChange({ reload: () => reload?.(), update: document.update });
  const [isCancelling, setCancelling] = useState(false);
  const purchase = document.data;
  const host = { reload: document.reload, update: document.update };

  async function send(next: string) {
    const change = () => UPDATE_OPEN_PURCHASE_STATUS_ACTION({ id, status: next });
    if (!isClosed({ status: next })) return document.change(change);
    const isDone = await close(change);
    // From now on the service keeps it among the closed ones, and there it is read again.
    if (isDone) stack.setParams({ status: next });
    return isDone;
  }

  /** To call a purchase off is asked once more, however it was chosen. */
  async function setStatus(next: string) {
    if (next !== 'X') return send(next);
    setCancelling(true);
    return false;
  }

  return (
    <View style={styles.screen}>
      <LoadSave load={document.isBusy} />
      <Page
        record={document}
        foot={purchase && <PurchaseFoot purchase={purchase} reload={() => void document.reload()} />}
      >
        {purchase && (
          <>
            <Head purchase={purchase} />
            <CardOrderProducts order={purchase} {...host} />
            <Receipt purchase={purchase} reload={document.reload} />
            <PurchaseFacts purchase={purchase} document={document} setStatus={setStatus} />
            <CardAttachments order={purchase} {...host} />
            <FranchiseOrder purchase={purchase} change={document.change} />
            {!isClosed(purchase) && (
              <DeleteButton
                title={language.purchases.cancel}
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
        text={language.purchases.cancelQuestion}
      />
    </View>
  );
}

function Head({ purchase }: { purchase: PurchaseRecord }) {
  const rest = Number(purchase.payable_amount) || 0;
  const money = (text?: string) => [purchase.currency_id, text || '-'].filter(Boolean).join(' ');
  return (
    <DocumentRow
      number={purchase.purchase_no}
      date={purchase.purchase_date}
      status={<PurchaseBadge of={purchase} />}
      facts={[
        { label: language.supplier, value: purchase.supplier_name },
        {
          label: language.total,
          value: money(purchase.ftotal_amount),
          badge: <PaidBadge paid={purchase.is_paid} />,
        },
        ...(rest > 0 ? [{ label: language.rest, value: money(toMoney(rest)) }] : []),
      ]}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
