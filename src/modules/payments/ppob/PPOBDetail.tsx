import { StyleSheet, Text } from 'react-native';
import { config, GET_DETAIL_TRANSACTION_ACTION, type PPOBTopUpRecord } from '@/actions/ServiceFacade';
import {
  Fact,
  Foot,
  FootButton,
  Page,
  Section,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { toast } from '@/state/overlays';
import { GREEN1, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { isUnreported, pointsOf, stateOf } from './status';

export function PPOBDetail() {
  const { id, from } = useParams('PPOB_NAVIGATOR', 'PPOB_DETAIL');
  const { navigate } = useStack('PPOB_NAVIGATOR');
  const record = useRecord<PPOBTopUpRecord>(() => GET_DETAIL_TRANSACTION_ACTION(id), {
    key: id,
    onFocus: true,
  });
  const { modGlobal, modMarketplace } = language;
  const topUp = record.data;

  function confirm() {
    if (topUp && isUnreported(topUp))
      return navigate('PPOB_CONFIRM', { id, data_topup: pointsOf(topUp), from });
    if (from !== 'TopUp_PPOB') toast.success(modMarketplace.successSubmitPP);
    NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'PPOB_SCREEN' });
  }

  return (
    <Page
      record={record}
      foot={
        <Foot>
          <FootButton title={language.confirm} onPress={confirm} color={GREEN1} />
        </Foot>
      }
    >
      {topUp && (
        <>
          <Section title="Brunvale">
            <Text style={[TextStyles.regularSmallGreyDark, styles.address]}>
              {config.settings.companyAddress}
            </Text>
            <Fact label={modMarketplace.numberBill} value={`#${topUp.trx_id}`} />
            <Fact label={language.date} value={topUp.topup_date} />
            <Fact label={language.status} value={topUp.fstatus} color={stateOf(topUp.status).color} />
            <Fact
              label={language.digitalGoods.billedTo}
              value={[topUp.name, topUp.email && `(${topUp.email})`]}
            />
          </Section>
          <Section title={modMarketplace.topUpPoint}>
            <Fact label={modGlobal.point} value={`${topUp.fnominal_point ?? '-'} pts`} />
            <Fact label={modGlobal.price} value={topUp.fnominal} />
            <Fact label={modGlobal.amount} value={topUp.fnominal} />
            <Fact label={modGlobal.total} value={topUp.fnominal} />
          </Section>
          <Section title={language.confirm_payment}>
            <Fact
              label={language.payment_time}
              value={formatWithLocale(topUp.detail?.tf_date, 'dd MMM yyyy HH:mm')}
            />
            <Fact label={modMarketplace.paymentVia} value={topUp.detail?.bank_name} />
            <Fact label={modMarketplace.paidBy} value={topUp.detail?.sender} />
          </Section>
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ address: { marginTop: -SPACE.s, marginBottom: SPACE.m } });
