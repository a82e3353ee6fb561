import { StyleSheet, Text, View } from 'react-native';
import { GET_SETTLEMENT_PAYMENT_DETAIL_ACTION, type SettlementDetailLine } from '@/actions/ServiceFacade';
import { ListScreen, Page, Row, Section, useParams, usePagedList } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isOn, sameId } from '@/utils';
import { PayoutBadge } from '../PayoutBadge';
import { AmountRow, openSale, settlementPeriodText } from './parts';

const WITHOUT_BADGE = 7;

export function DetailSettlementPayment() {
  const { settlement, ...line } = useParams('SETTLEMENT_NAVIGATOR', 'DETAIL_SETTLEMENT_PAYMENT_SCREEN');
  const hasSales = !sameId(line.trans_type_id, 0);
  const { trans_type_id } = line;
  const list = usePagedList((query) => GET_SETTLEMENT_PAYMENT_DETAIL_ACTION(line.id, query), {
    query: { trans_type_id },
    key: line.id,
    enabled: hasSales,
  });
  const amounts = <Amounts line={line} />;
  if (!hasSales) return <Page>{amounts}</Page>;
  return (
    <ListScreen
      list={list}
      empty={language.modGlobal.noData}
      top={
        <View style={styles.top}>
          {amounts}
          <View style={styles.head}>
            <View style={styles.texts}>
              <Text role="heading" style={TextStyles.bold1}>
                {language.listSales}
              </Text>
              <Text style={TextStyles.regularSmallGreyDark}>{settlementPeriodText(settlement)}</Text>
            </View>
            <Text style={TextStyles.semiBold}>{counted(list.total, 'sales')}</Text>
          </View>
        </View>
      }
    >
      {(sale) => (
        <Row
          title={`#${sale.order_no}`}
          subtitle={sale.ftotal_amount}
          right={
            sameId(sale.trans_type_id, WITHOUT_BADGE) ? null : (
              <PayoutBadge
                text={isOn(sale.is_settled) ? language.done : language.processed}
                isGreen={isOn(sale.is_settled)}
              />
            )
          }
          onPress={() => openSale(sale)}
        />
      )}
    </ListScreen>
  );
}

const Amounts = ({ line }: { line: SettlementDetailLine }) => (
  <Section title={line.description ?? ''}>
    <AmountRow label={language.total} text={line.fsettlement_amount} amount={line.settlement_amount} />
    <AmountRow label={language.grossAmount} text={line.fgross_amount} amount={line.gross_amount} />
    <AmountRow label={language.transactionFee} text={line.ftrans_fee} amount={line.trans_fee} />
    <AmountRow label={language.nettAmount} text={line.fnett_amount} amount={line.nett_amount} />
    <AmountRow
      label={language.settlementAmount}
      text={line.fsettlement_amount}
      amount={line.settlement_amount}
    />
  </Section>
);

const styles = StyleSheet.create({
  top: { gap: SPACE.l, marginBottom: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1, gap: 2 },
});
