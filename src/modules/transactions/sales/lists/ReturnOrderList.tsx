/*
 * Sets up the shared ReturnList for sales returns: the customer is the partner, and the add and
 * open handlers lead to the return's form and detail screens. The detail screen receives the whole
 * return as parameters, with its number as the title.
 */
import { GET_RETURN_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ReturnList } from '../../ReturnList';
import { ReturnBadge } from '../StatusBadges';
import { ModalFilterReturn } from './filters';

export const ReturnOrderList = () => (
  <ReturnList
    read={GET_RETURN_ORDERS_ACTION}
    partner={({ customer_text }) => ({ label: language.customer, value: customer_text })}
    Badge={ReturnBadge}
    Filter={ModalFilterReturn}
    onAdd={() => NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_RETURN_ORDER_SCREEN' })}
    onOpen={(retur) =>
      NavigationService.navigate('TRANSACTION_NAVIGATOR', {
        screen: 'DETAIL_RETURN_ORDER_SCREEN',
        params: { title: retur.return_no, ...retur },
      })
    }
  />
);
