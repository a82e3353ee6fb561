import { GET_COMPLETED_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ModalFilterCompletedPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';
import { usePeriodBar } from '../../shared/usePeriodBar';

export function CompletedPurchases() {
  const filter = useFilter();
  const period = usePeriodBar(language.emptyLists.completedPurchases);
  const list = usePagedList(GET_COMPLETED_PURCHASES_ACTION, {
    query: { ...filter.sort, ...period.query, search: '' },
    key: filter.value,
  });
  return (
    <>
      <DocumentList list={list} filter={filter} {...period.props}>
        {(purchase) => <PurchaseRow purchase={purchase} />}
      </DocumentList>
      <ModalFilterCompletedPurchases {...filter.sheet} />
    </>
  );
}
