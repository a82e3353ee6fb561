import { GET_CANCELLED_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { ModalFilterCancelledPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';

export function CancelledPurchases() {
  const filter = useFilter();
  const list = usePagedList(GET_CANCELLED_PURCHASES_ACTION, {
    query: { ...filter.sort, search: '' },
    key: filter.value,
  });
  return (
    <>
      <DocumentList list={list} filter={filter} empty={language.emptyLists.cancelledPurchases}>
        {(purchase) => (
          <PurchaseRow
            purchase={purchase}
            subtitle={
              purchase.modified_time &&
              `${language.updateAt} ${formatWithLocale(purchase.modified_time, 'eeee, dd MMMM yyyy')}`
            }
          />
        )}
      </DocumentList>
      <ModalFilterCancelledPurchases {...filter.sheet} />
    </>
  );
}
