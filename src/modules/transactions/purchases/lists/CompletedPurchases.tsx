import { GET_COMPLETED_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { FilteredList } from '../../shared/FilteredList';
import { usePeriodBar } from '../../shared/usePeriodBar';
import { ModalFilterCompletedPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';

export const CompletedPurchases = () => (
  <FilteredList
    read={GET_COMPLETED_PURCHASES_ACTION}
    Filter={ModalFilterCompletedPurchases}
    {...usePeriodBar(language.emptyLists.completedPurchases)}
  >
    {(purchase) => <PurchaseRow purchase={purchase} />}
  </FilteredList>
);
