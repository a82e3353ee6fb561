import { GET_RETURN_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, DocumentRow, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ReturnBadge } from '../StatusBadges';
import { ModalFilterReturn } from './filters';

/** What customers have brought back. */
export function ReturnOrderList() {
  const filter = useFilter({ sort_column: 'return_no', sort_type: 'desc' });
  const list = usePagedList(GET_RETURN_ORDERS_ACTION, {
    query: { currentPage: 1, ...filter.sort, per_page: 10, search: '' },
    key: filter.value,
  });
  const { reload } = list;
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        addLabel="addReturn"
        onAdd={() =>
          NavigationService.navigate('TRANSACTION_NAVIGATOR', {
            screen: 'FORM_RETURN_ORDER_SCREEN',
            params: { reload },
          })
        }
      >
        {(retur) => (
          <DocumentRow
            number={retur.return_no}
            date={retur.return_date}
            status={<ReturnBadge of={retur} />}
            facts={[
              { label: language.customer, value: retur.customer_text },
              { label: language.totalReturn, value: retur.ftotal_amount },
            ]}
            onPress={() =>
              NavigationService.navigate('TRANSACTION_NAVIGATOR', {
                screen: 'DETAIL_RETURN_ORDER_SCREEN',
                params: { reload, title: retur.return_no, ...retur },
              })
            }
          />
        )}
      </DocumentList>
      <ModalFilterReturn {...filter.sheet} />
    </>
  );
}
