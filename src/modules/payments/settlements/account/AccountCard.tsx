import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  GET_SETTLEMENT_ACCOUNT_ACTION,
  type RootState,
  type SettlementAccount,
} from '@/actions/ServiceFacade';
import {
  Button,
  Icon,
  ModalAuthPassword,
  Shadowed,
  SkletonView,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GREEN1, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';

/** The account that the store is paid on. Only the owner can name one, and see it whole. */
export function AccountCard() {
  const isOwner = useSelector((state: RootState) => isOn(state.auth.store.is_owner));
  const { data, phase, reload } = useRecord<SettlementAccount | null>(() => GET_SETTLEMENT_ACCOUNT_ACTION(), {
    onFocus: true,
  });
  const [isAsking, setAsking] = useState(false);
  const account = data?.bank_account_no ? data : undefined;

  if (phase === 'loading') return <SkletonView style={[styles.card, styles.block]} />;
  const [title, text] =
    phase === 'failed'
      ? [language.loadFailed]
      : account
        ? [account.bank_name, `${account.bank_account_name} (${account.bank_account_no})`]
        : [language.add_settlement_bank_account, language.add_settlement_bank_account_desc];
  return (
    <Shadowed style={styles.card}>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{title}</Text>
        {text && <Text style={TextStyles.regularSmallGreyDark}>{text}</Text>}
      </View>
      {phase === 'failed' ? (
        <Icon name="refresh-cw" color={PRIMARY_COLOR} label="tryAgain" onPress={() => void reload()} />
      ) : !isOwner ? null : account ? (
        <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => setAsking(true)} />
      ) : (
        <Button
          title={language.add}
          style={{ backgroundColor: GREEN1 }}
          textStyle={TextStyles.semiBoldWhite}
          onPress={() =>
            NavigationService.navigate('SETTLEMENT_NAVIGATOR', {
              screen: 'ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN',
            })
          }
        />
      )}
      <ModalAuthPassword
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onAuthenticated={() =>
          account &&
          NavigationService.navigate('SETTLEMENT_NAVIGATOR', {
            screen: 'DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN',
            params: { settlementAccount: account },
          })
        }
      />
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginBottom: SPACE.m,
    padding: SPACE.m,
    borderRadius: 10,
  },
  block: { height: 64 },
  texts: { flex: 1, gap: 2 },
});
