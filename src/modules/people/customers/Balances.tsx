import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CustomerRecord } from '@/actions/ServiceFacade';
import { Icon, Touch, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, GREEN2, GREEN_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { ModalPoint } from './ModalPoint';

export function Balances({ customer }: { customer: CustomerRecord }) {
  const { navigate } = useStack('CUSTOMER_SUPPLIER_NAVIGATOR');
  const [isShowingPoints, setShowingPoints] = useState(false);
  return (
    <View style={styles.row}>
      <Balance
        title={language.loyaltyPoint}
        value={`${customer.fbalance_points || 0} pts`}
        icon="star"
        color={PRIMARY_COLOR}
        backgroundColor={BLUE_LIGHT2}
        onPress={() => setShowingPoints(true)}
      />
      <Balance
        title={language.deposit}
        value={customer.fdeposit_balance || '0'}
        icon="credit-card"
        color={GREEN2}
        backgroundColor={GREEN_LIGHT2}
        onPress={() => navigate('DEPOSIT_CUSTOMER_SCREEN', { item: customer })}
      />
      <ModalPoint isVisible={isShowingPoints} customer={customer} onClose={setShowingPoints} />
    </View>
  );
}

type Props = {
  title: string;
  value: string;
  icon: string;
  color: string;
  backgroundColor: string;
  onPress: () => void;
};

const Balance = ({ title, value, icon, color, backgroundColor, onPress }: Props) => (
  <Touch onPress={onPress} pressedOpacity={0.8} style={[styles.tile, { backgroundColor }]}>
    <View style={styles.line}>
      <Icon name={icon} size={16} color={color} container={styles.icon} />
      <Text numberOfLines={1} style={[TextStyles.regularSmall, styles.grows]}>
        {title}
      </Text>
      <Icon name="chevron-right" size={16} color={color} container={styles.icon} />
    </View>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[TextStyles.bold2, { color }]}>
      {value}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE.m },
  tile: { flex: 1, minWidth: 0, gap: SPACE.s, padding: SPACE.m, borderRadius: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 20, height: 20 },
  grows: { flex: 1 },
});
