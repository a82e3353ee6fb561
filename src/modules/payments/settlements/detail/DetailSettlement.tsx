import { StyleSheet, Text, View } from 'react-native';
import { GET_SETTLEMENT_DETAIL_ACTION, type SettlementRecord } from '@/actions/ServiceFacade';
import {
  Fact,
  Icon,
  Page,
  Section,
  Shadowed,
  SideButton,
  Touch,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GRAY_DARK, GREEN_LIGHT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { formatWithLocale, isOn } from '@/utils';
import { exportFunds, exportTitle } from '../exports';
import { PayoutBadge } from '../PayoutBadge';
import { PaidOn, settlementPeriodText } from './parts';

export function DetailSettlement() {
  const params = useParams('SETTLEMENT_NAVIGATOR', 'DETAIL_SETTLEMENT_SCREEN');
  const payout = useRecord<SettlementRecord>(() => GET_SETTLEMENT_DETAIL_ACTION(params.id), {
    key: params.id,
  });
  return <Page record={payout}>{payout.data && <Payout payout={payout.data} />}</Page>;
}

function Payout({ payout }: { payout: SettlementRecord }) {
  const { navigate } = useStack('SETTLEMENT_NAVIGATOR');
  const { id, start_date, end_date, details } = payout;
  const isPaid = isOn(payout.settled_status);
  return (
    <>
      <Shadowed style={[styles.card, !isPaid && { backgroundColor: GREEN_LIGHT }]}>
        <View style={styles.texts}>
          <Text style={TextStyles.bold}>{formatWithLocale(start_date, 'eeee, dd MMMM yyyy')}</Text>
          <Text style={TextStyles.regularSmallGreyDark}>{settlementPeriodText(payout)}</Text>
        </View>
        <PayoutBadge text={payout.settled_status_desc} isGreen={!isPaid} />
      </Shadowed>
      <SideButton
        title={exportTitle()}
        iconBefore={{ name: 'download', color: PRIMARY_COLOR }}
        textStyle={TextStyles.semiBold}
        onPress={() => void exportFunds({ startDate: start_date, endDate: end_date }, undefined, id)}
      />
      <Section title={language.settlementAmount}>
        <Fact label={language.total} value={payout.fsettlement_amount} />
        {details?.map((line) => (
          <Touch
            key={line.id}
            pressedOpacity={0.7}
            onPress={() => navigate('DETAIL_SETTLEMENT_PAYMENT_SCREEN', { ...line, settlement: payout })}
            style={styles.line}
          >
            <Text style={[TextStyles.regular14GreyDark, styles.texts]}>{line.description}</Text>
            <Text style={TextStyles.semiBold}>{line.fsettlement_amount}</Text>
            <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />
          </Touch>
        ))}
      </Section>
      <PaidOn date={payout.settlement_date} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.l, borderRadius: 10 },
  texts: { flex: 1, gap: 2 },
  line: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  arrow: { width: 20, marginRight: -SPACE.xs },
});
