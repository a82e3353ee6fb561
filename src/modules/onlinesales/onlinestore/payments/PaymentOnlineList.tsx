import {
  GET_ONLINE_PAYMENT_MODE_ACTION,
  SORT_ONLINE_PAYMENT_MODE_ACTION,
  type OnlinePaymentMethod,
} from '@/actions/ServiceFacade';
import { Icon, OrderedList, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';

const open = (method: OnlinePaymentMethod) =>
  NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
    screen: 'DETAIL_PAYMENT_SCREEN',
    params: { ...method, title: method.payment_type },
  });

const add = () => NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_PAYMENT_SCREEN' });

const aboutOf = ({ payment_type_id, bank_name, bt_account_no, name }: OnlinePaymentMethod) =>
  payment_type_id === 'BT' ? `${bank_name ?? ''} (${bt_account_no ?? ''})` : name;

/** The web shop offers the payment methods in this order. */
export const PaymentOnlineList = () => (
  <OrderedList<OnlinePaymentMethod>
    title={language.payment}
    read={GET_ONLINE_PAYMENT_MODE_ACTION}
    sort={SORT_ONLINE_PAYMENT_MODE_ACTION}
    onAdd={add}
    addLabel="addPayment"
    empty={language.modMobileStore.digitalPayNotFound}
  >
    {(method, handle) => (
      <Row
        title={method.payment_type}
        subtitle={aboutOf(method)}
        left={handle}
        right={<Icon name="chevron-right" color={GRAY5} />}
        onPress={() => open(method)}
        isSortable
      />
    )}
  </OrderedList>
);
