import { GET_CANCELLED_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { FilteredList } from '../../shared/FilteredList';
import { ModalFilterCancelledPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';

export const CancelledPurchases = () => (
  <FilteredList
    read={GET_CANCELLED_PURCHASES_ACTION}
    Filter={ModalFilterCancelledPurchases}
    empty={language.emptyLists.cancelledPurchases}
  >
    {(purchase) => (
      <PurchaseRow
        purchase={purchase}
        subtitle={
          purchase.modified_time &&
          `${language.updateAt} ${formatWithLocale(purchase.modified_time, 'eeee, dd MMMM yyyy')}`
        }
      />
    )}
  </FilteredList>
);
