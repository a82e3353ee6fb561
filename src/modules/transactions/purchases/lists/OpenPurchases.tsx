import { GET_OPEN_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { FilteredList } from '../../shared/FilteredList';
import { PurchaseBadge } from '../StatusBadges';
import { ModalFilterOpenPurchases } from './filters';
import { PurchaseRow } from './PurchaseRow';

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
