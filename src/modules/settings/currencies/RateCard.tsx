import { StyleSheet, Text, View } from 'react-native';
import type { StoreCurrencyRecord } from '@/actions/ServiceFacade';
import { Row } from '@/components/SharedComponents';
import { SPACE, TextStyles, WHITE1 } from '@/theme';

export const RateCard = ({ rate, onPress }: { rate: StoreCurrencyRecord; onPress: () => void }) => (
  <Row onPress={onPress}>
    <View style={styles.line}>
      <Text style={[TextStyles.regular14GreyDark, styles.half]}>{rate.base_currency_name}</Text>
      <Text style={[TextStyles.semiBold, styles.half, styles.right]}>
        {rate.currency_name} ({rate.currency_id})
      </Text>
    </View>
    <View style={[styles.line, styles.band]}>
      <Text style={TextStyles.bold}>1</Text>
      <Text style={[TextStyles.bold, styles.half, styles.right]}>{rate.exchange_rate}</Text>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingHorizontal: SPACE.s },
  band: { marginTop: SPACE.xs, paddingVertical: SPACE.s, borderRadius: 8, backgroundColor: WHITE1 },
  half: { flex: 1 },
  right: { textAlign: 'right' },
});
