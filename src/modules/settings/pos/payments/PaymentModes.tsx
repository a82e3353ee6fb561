import { StyleSheet, View } from 'react-native';
import {
  GET_POS_PAYMENT_MODE_ACTION,
  SORT_POS_PAYMENT_MODE_ACTION,
  type PosPaymentMode,
} from '@/actions/ServiceFacade';
import { Icon, OrderedList, Row } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';
import { sameId } from '@/utils';

/** Id of the built-in cash method, which can't be changed. */
const CASH = 1;

const open = (mode: PosPaymentMode) =>
  NavigationService.navigate('POS_NAVIGATOR', {
    screen: 'DETAIL_PAYMENT_SCREEN',
    params: { ...mode, title: mode.name },
  });

const nameWithCharge = ({ name, extra_charge_percent }: PosPaymentMode) =>
  Number(extra_charge_percent) > 0 ? `${name} ${extra_charge_percent}%` : name;

/** The POS offers the payment methods in this order. */
export const PaymentModes = () => (
  <OrderedList<PosPaymentMode>
    read={GET_POS_PAYMENT_MODE_ACTION}
    sort={SORT_POS_PAYMENT_MODE_ACTION}
    onAdd={() => NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_PAYMENT_SCREEN' })}
    addLabel="addPayment"
  >
    {(mode, handle) => {
      const isCash = sameId(mode.id, CASH);
      return (
        <Row
          title={mode.payment_type}
          subtitle={nameWithCharge(mode)}
          left={isCash ? <View style={styles.noHandle} /> : handle}
          right={!isCash && <Icon name="chevron-right" color={GRAY5} />}
          onPress={isCash ? undefined : () => open(mode)}
          isSortable={!isCash}
        />
      );
    }}
  </OrderedList>
);

const styles = StyleSheet.create({ noHandle: { width: 24 } });
