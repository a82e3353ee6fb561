import { GET_RETURN_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, DocumentRow, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ReturnBadge } from '../StatusBadges';
import { ModalFilterReturnPurchases } from './filters';

/** What the store has sent back to its suppliers. */
export function ReturnPurchases() {
  const filter = useFilter({ sort_column: 'return_no', sort_type: 'desc' });
  const list = usePagedList(GET_RETURN_PURCHASES_ACTION, {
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
            screen: 'FORM_RETURN_PURCHASE_SCREEN',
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
              { label: language.supplier, value: retur.supplier_name },
              { label: language.totalReturn, value: retur.ftotal_amount },
            ]}
            onPress={() =>
              NavigationService.navigate('TRANSACTION_NAVIGATOR', {
                screen: 'DETAIL_PURCHASE_RETURN_SCREEN',
                params: { reload, title: retur.return_no, ...retur },
              })
            }
          />
        )}
      </DocumentList>
      <ModalFilterReturnPurchases {...filter.sheet} />
    </>
  );
}
