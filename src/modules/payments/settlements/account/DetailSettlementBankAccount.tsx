import { Text } from 'react-native';
import { Fact, Notice, Page, Section, SideButton, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';

/** The account that the store is paid on. */
export function DetailSettlementBankAccount() {
  const { settlementAccount: account } = useParams(
    'SETTLEMENT_NAVIGATOR',
    'DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN',
  );
  const { navigate } = useStack('SETTLEMENT_NAVIGATOR');
  const { modGlobal, modSettlement } = language;
  return (
    <Page>
      <Text style={TextStyles.regular}>{modSettlement.bankAccDesc}</Text>
      <Section title={account.bank_name ?? ''}>
        <Fact label={modGlobal.branch} value={account.bank_account_branch} />
        <Fact label={modGlobal.accOwnerName} value={account.bank_account_name} />
        <Fact label={modGlobal.accNumber2} value={account.bank_account_no} />
      </Section>
      <Notice text={modSettlement.bankRepProcedureDesc}>
        <SideButton
          title={language.more}
          textStyle={TextStyles.semiBold}
          onPress={() => navigate('CHANGE_BANK_PROCEDURE_SCREEN')}
        />
      </Notice>
    </Page>
  );
}
