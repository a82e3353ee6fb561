import {
  DOWNLOAD_ACTION,
  GET_RETURN_ORDER_ACTION,
  pathOf,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import { DocumentRow, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DocumentPage, SideStep } from '../../DocumentPage';
import { ReturnBadge } from '../StatusBadges';
import { CardReturnItems } from './CardReturnItems';
import { ReturnFacts } from './ReturnFacts';

const savePdf = ({ id, return_no }: SalesReturnRecord) =>
  DOWNLOAD_ACTION(pathOf('RETURN_ORDER/pdf', { query: { id } }), `${language.return}_${return_no}.pdf`);

export function ReturnOrderDetail() {
  const { id, source } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_RETURN_ORDER_SCREEN');
  const record = useRecord<SalesReturnRecord>(() => GET_RETURN_ORDER_ACTION(id), { key: id });
  return (
    <DocumentPage
      document={record}
      foot={(retur) => (
        <SideStep icon="download" title={language.download} onPress={() => void savePdf(retur)} />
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
          <ReturnFacts retur={retur} record={record} source={source} />
          <CardReturnItems retur={retur} />
        </>
      )}
    </DocumentPage>
  );
}
