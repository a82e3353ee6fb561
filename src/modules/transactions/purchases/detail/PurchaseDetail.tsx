import { UPDATE_OPEN_PURCHASE_STATUS_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import {
  DeleteButton,
  DocumentRow,
  useDocument,
  useParams,
  useStack,
  type OpenDocument,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { dueFacts } from '../../amounts';
import { DocumentPage } from '../../DocumentPage';
import { useStatusChange } from '../../useStatusChange';
import { isClosed, readPurchaseOf } from '../purchaseRules';
import { PurchaseBadge } from '../StatusBadges';
import { CardAttachments } from './CardAttachments';
import { CardOrderProducts } from './CardOrderProducts';
import { FranchiseOrder } from './FranchiseOrder';
import { PurchaseFacts } from './PurchaseFacts';
import { PurchaseFoot } from './PurchaseFoot';
import { Receipt } from './Receipt';

export function PurchaseDetail() {
  const { id, status, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_PURCHASE_SCREEN');
  const document = useDocument<PurchaseRecord>(() => readPurchaseOf(status)(id), {
    key: ['purchase', id],
    source: isClosed({ status }) && status,
    reload,
  });
  return (
    <DocumentPage
      document={document}
      foot={(purchase) => <PurchaseFoot purchase={purchase} reload={() => void document.reload()} />}
    >
      {(purchase) => <Purchase purchase={purchase} document={document} />}
    </DocumentPage>
  );
}

type Props = {
  purchase: PurchaseRecord;
  document: OpenDocument<PurchaseRecord>;
};

function Purchase({ purchase, document }: Props) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const host = { reload: document.reload, change: document.change, isBusy: document.isBusy };

  async function send(status: string) {
    const change = () => UPDATE_OPEN_PURCHASE_STATUS_ACTION({ id: purchase.id, status });
    if (!isClosed({ status })) return document.change(change);
    const isDone = await document.change(change, { refetch: 'never' });
    // A closed purchase is served by another endpoint, which the `status` param selects.
    if (isDone) stack.setParams({ status });
    return isDone;
  }
  const { setStatus, question } = useStatusChange(send, {
    X: language.purchases.cancelQuestion,
    Z: language.purchases.completeQuestion,
  });

  return (
    <>
      <DocumentRow
        number={purchase.purchase_no}
        date={purchase.purchase_date}
        status={<PurchaseBadge document={purchase} />}
        facts={[
          { label: language.supplier, value: purchase.supplier_name },
          ...dueFacts(purchase, purchase.payable_amount),
        ]}
      />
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
          onPress={() => void setStatus('X')}
        />
      )}
      {question}
    </>
  );
}
