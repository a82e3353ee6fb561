import {
  DOWNLOAD_PURCHASE_RETURN_ACTION,
  GET_PURCHASE_RETURN_ACTION,
  UPDATE_RETURN_PURCHASE_STATUS_ACTION,
  type PurchaseReturnRecord,
} from '@/actions/ServiceFacade';
import {
  afterDialog,
  DeleteButton,
  DocumentRow,
  useDocument,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { DocumentPage, MainStep, SideStep } from '../../DocumentPage';
import { useStatusChange } from '../../useStatusChange';
import { ReturnBadge } from '../StatusBadges';
import { CardReturnItems } from './CardReturnItems';
import { ReturnFacts } from './ReturnFacts';

const savePdf = ({ id, return_no }: PurchaseReturnRecord) =>
  DOWNLOAD_PURCHASE_RETURN_ACTION({ id }, `${language.return}_${return_no}.pdf`);

export function ReturnPurchaseDetail() {
  const { id, reload } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_PURCHASE_RETURN_SCREEN');
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const document = useDocument<PurchaseReturnRecord>(() => GET_PURCHASE_RETURN_ACTION(id), {
    key: ['purchaseReturn', id],
    reload,
  });

  async function send(status: string) {
    const change = () => UPDATE_RETURN_PURCHASE_STATUS_ACTION({ return_id: id, status });
    if (!(await document.change(change))) return false;
    afterDialog(() => stack.isFocused() && stack.goBack(), 500);
    return true;
  }
  const { setStatus, question } = useStatusChange(send, {
    X: language.purchases.cancelReturnQuestion,
    Z: language.purchases.completeReturnQuestion,
  });

  return (
    <DocumentPage
      document={document}
      foot={(retur) => (
        <>
          <SideStep icon="download" title={language.download} onPress={() => void savePdf(retur)} />
          {retur.status === 'P' && (
            <MainStep
              title={language.purchases.complete}
              disabled={document.isBusy || !retur.returnitems?.length}
              onPress={() => void setStatus('Z')}
            />
          )}
        </>
      )}
    >
      {(retur) => (
        <>
          <DocumentRow
            number={retur.return_no}
            date={retur.return_date}
            status={<ReturnBadge document={retur} />}
            facts={[{ label: language.totalReturn, value: retur.ftotal_amount }]}
          />
          <CardReturnItems retur={retur} reload={document.reload} />
          <ReturnFacts retur={retur} document={document} />
          {retur.status === 'P' && (
            <DeleteButton
              title={language.purchases.cancelReturn}
              iconBefore={undefined}
              disabled={document.isBusy}
              onPress={() => void setStatus('X')}
            />
          )}
          {question}
        </>
      )}
    </DocumentPage>
  );
}
