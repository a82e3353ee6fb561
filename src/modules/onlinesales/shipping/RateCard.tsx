import { StyleSheet, Text, View } from 'react-native';
import type { ShippingRateRecord } from '@/actions/ServiceFacade';
import { Icon, Row } from '@/components/SharedComponents';
import { countWord, language } from '@/languages';
import { BLUE_LIGHT2, PRIMARY_COLOR, RED, SPACE, TextStyles } from '@/theme';
import { destinationLabels, type RateKind } from './rates';

type Props = { rate: ShippingRateRecord; kind: RateKind; onPress?: () => void; onDelete?: () => void };

export const RateCard = ({ rate, kind, onPress, onDelete }: Props) => (
  <Row
    {...destinationLabels(rate, kind)}
    left={
      <View style={styles.days}>
        <Text style={[TextStyles.bold1, styles.blue]}>{rate.etd_days}</Text>
        <Text style={[TextStyles.regularSmall, styles.blue]}>{countWord(rate.etd_days, 'day')}</Text>
      </View>
    }
    aside={onDelete && <Icon name="trash-2" color={RED} label="delete" onPress={onDelete} />}
    onPress={onPress}
  >
    <Line label={language.rate} value={rate.ftariff || '-'} />
    <Line label={language.weight} value={`${rate.weight_from} > ${rate.weight_to} ${rate.unit_weight}`} />
  </Row>
);

const Line = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.line}>
    <Text style={[TextStyles.regularSmallGreyDark, styles.label]}>{label}</Text>
    <Text style={TextStyles.semiBold}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  days: {
    width: 52,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: BLUE_LIGHT2,
  },
  blue: { color: PRIMARY_COLOR },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  label: { width: 56 },
});
