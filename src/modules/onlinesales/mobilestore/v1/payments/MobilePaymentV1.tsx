import {
  GET_MOBILE_ONLINE_PAY_V1_ACTION,
  SORT_MOBILE_ONLINE_PAY_V1_ACTION,
  type OnlinePaymentMethod,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { AppList } from '../AppList';
import { readBanks, readCurrencies, readPaymentKinds } from '../choices';

export function MobilePaymentV1() {
  const { digitalPayNotFound, addPayMethod } = language.modMobileStore;
  const kinds = useRecord(readPaymentKinds);
  const banks = useRecord(readBanks);
  const currencies = useRecord(readCurrencies);
  const choices = {
    listPaymentMethod: kinds.data ?? [],
    all_bank: banks.data ?? [],
    currency: currencies.data ?? [],
  };
  return (
    <AppList
      module="mobile_store_payment"
      read={GET_MOBILE_ONLINE_PAY_V1_ACTION}
      sort={SORT_MOBILE_ONLINE_PAY_V1_ACTION}
      empty={digitalPayNotFound}
      addLabel="modMobileStore.addPayMethod"
      rowOf={(method) => ({ title: method.payment_type, subtitle: aboutOf(method) })}
      onAdd={() =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'FORM_MOBILE_PAYMENT_V1_SCREEN',
          params: { title: addPayMethod, ...choices },
        })
      }
      onOpen={(method) =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'DETAIL_MOBILE_PAYMENT_V1_SCREEN',
          params: { ...method, title: method.payment_type, ...choices },
        })
      }
    />
  );
}

const aboutOf = ({ name, pp_user_name, bank_name, bt_account_no }: OnlinePaymentMethod) =>
  name || pp_user_name || (bank_name && `${bank_name} (${bt_account_no ?? ''})`);
