import {
  GET_CANCELLED_PURCHASES_ACTION,
  GET_COMPLETED_PURCHASES_ACTION,
  GET_OPEN_PURCHASES_ACTION,
  GET_RETURN_PURCHASES_ACTION,
} from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { formatWithLocale } from '@/utils';
import { ReturnList } from '../../ReturnList';
import { FilteredList } from '../../shared/FilteredList';
import { filterSheet } from '../../shared/filterSheet';
import { usePeriodBar } from '../../shared/usePeriodBar';
import { PURCHASE_STATUSES } from '../purchaseRules';
import { PurchaseBadge, ReturnBadge } from '../StatusBadges';
import { PurchaseRow } from './PurchaseRow';

const { Z: _completed, X: _cancelled, ...open } = PURCHASE_STATUSES;

const columns = {
  purchase_no: 'number',
  purchase_date: 'date',
  supplier_name: 'supplier',
  total_amount: 'total',
} as const;

const ModalFilterOpenPurchases = filterSheet(columns, open);
const ModalFilterCompletedPurchases = filterSheet(columns);
const ModalFilterCancelledPurchases = filterSheet({
  purchase_no: 'number',
  purchase_date: 'date',
  total_amount: 'total',
  is_paid: 'payment',
});
const ModalFilterReturnPurchases = filterSheet({
  return_no: 'number',
  freturn_date: 'date',
  supplier_name: 'supplier',
  status: 'status',
});

export const OpenPurchases = () => (
  <FilteredList
    read={GET_OPEN_PURCHASES_ACTION}
    Filter={ModalFilterOpenPurchases}
    empty={language.emptyLists.openPurchases}
    addLabel="addPurchase"
    onAdd={() => NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_PURCHASE_SCREEN' })}
  >
    {(purchase) => <PurchaseRow purchase={purchase} status={<PurchaseBadge document={purchase} />} />}
  </FilteredList>
);

export const CompletedPurchases = () => (
  <FilteredList
    read={GET_COMPLETED_PURCHASES_ACTION}
    Filter={ModalFilterCompletedPurchases}
    {...usePeriodBar(language.emptyLists.completedPurchases)}
  >
    {(purchase) => <PurchaseRow purchase={purchase} />}
  </FilteredList>
);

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

export const ReturnPurchases = () => (
  <ReturnList
    read={GET_RETURN_PURCHASES_ACTION}
    partner={({ supplier_name }) => ({ label: language.supplier, value: supplier_name })}
    Badge={ReturnBadge}
    Filter={ModalFilterReturnPurchases}
    onAdd={() =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_RETURN_PURCHASE_SCREEN' })
    }
    onOpen={(retur) =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', {
        screen: 'DETAIL_PURCHASE_RETURN_SCREEN',
        params: { title: retur.return_no, ...retur },
      })
    }
  />
);
