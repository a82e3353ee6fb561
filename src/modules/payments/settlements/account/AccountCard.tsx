import { useState } from 'react';
import { View } from 'react-native';
import { GET_SETTLEMENT_ACCOUNT_ACTION, type SettlementAccount } from '@/actions/ServiceFacade';
import { ModalAuthPassword, useIfFocused, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import { SPACE } from '@/theme';
import { isOn } from '@/utils';
import { BankPanel } from '../../BankPanel';

/** Only the owner can add the payout account or open its details. */
export function AccountCard() {
  const ifFocused = useIfFocused();
  const isOwner = isOn(useSelectedStore().is_owner);
  const record = useRecord<SettlementAccount | null>(() => GET_SETTLEMENT_ACCOUNT_ACTION(), {
    onFocus: true,
  });
  const [isAsking, setAsking] = useState(false);
  const account = record.data?.bank_account_no ? record.data : undefined;

  const add = () =>
    NavigationService.navigate('SETTLEMENT_NAVIGATOR', { screen: 'ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN' });
  const show = () =>
    account &&
    NavigationService.navigate('SETTLEMENT_NAVIGATOR', {
      screen: 'DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN',
      params: { settlementAccount: account },
    });

  return (
    <View style={{ marginBottom: SPACE.m }}>
      {account ? (
        <BankPanel
          record={record}
          mainDescription={account.bank_name}
          subDescription={`${account.bank_account_name ?? '-'} (${account.bank_account_no})`}
          smallRightButtonIcon="edit-2"
          smallRightButtonLabel="edit"
          smallRightButtonAction={isOwner ? () => setAsking(true) : undefined}
        />
      ) : (
        <BankPanel
          record={record}
          mainDescription={language.add_settlement_bank_account}
          subDescription={language.add_settlement_bank_account_desc}
          buttonRight
          smallRightButtonAction={isOwner ? add : undefined}
        />
      )}
      <ModalAuthPassword
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onAuthenticated={() => ifFocused(show)}
      />
    </View>
  );
}
