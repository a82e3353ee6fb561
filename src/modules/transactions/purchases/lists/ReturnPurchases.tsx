import { GET_RETURN_PURCHASES_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ReturnList } from '../../ReturnList';
import { ReturnBadge } from '../StatusBadges';
import { ModalFilterReturnPurchases } from './filters';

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
