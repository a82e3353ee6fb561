import { GET_OPEN_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { PurchaseBadge } from '../StatusBadges';
import { ModalFilterOpenPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';

export function OpenPurchases() {
  const filter = useFilter();
  const status = filter.value?.status;
  const list = usePagedList(GET_OPEN_PURCHASES_ACTION, {
    query: {
      ...filter.sort,
      search: '',
      ...(status && { search_column: 'status', search_text: status }),
    },
    key: filter.value,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.emptyLists.openPurchases}
        addLabel="addPurchase"
        onAdd={() =>
          NavigationService.navigate('TRANSACTION_NAVIGATOR', {
            screen: 'FORM_PURCHASE_SCREEN',
          })
        }
      >
        {(purchase) => <PurchaseRow purchase={purchase} status={<PurchaseBadge document={purchase} />} />}
      </DocumentList>
      <ModalFilterOpenPurchases {...filter.sheet} />
    </>
  );
}
