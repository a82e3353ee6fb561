import {
  GET_ONLINE_PAYMENT_MODE_ACTION,
  SORT_ONLINE_PAYMENT_MODE_ACTION,
  type OnlinePaymentMethod,
} from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5, IMG_NO_PRODUCT } from '@/theme';

const ALL = { per_page: 1000 };

/** How buyers can pay in the web shop, in the order in which it offers it. */
export function PaymentOnlineList() {
  const record = useRecord<OnlinePaymentMethod[]>(() => GET_ONLINE_PAYMENT_MODE_ACTION({ ...ALL, page: 1 }));
  const reload = () => void record.reload();

  const open = (method: OnlinePaymentMethod) =>
    NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
      screen: 'DETAIL_PAYMENT_SCREEN',
      params: { ...method, reload, title: method.payment_type },
    });
  const add = () =>
    NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
      screen: 'FORM_PAYMENT_SCREEN',
      params: { reload },
    });

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={add}
      addLabel="addPayment"
      onSave={async (sorted_ids) => {
        const { status } = await SORT_ONLINE_PAYMENT_MODE_ACTION({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
    >
      {(method, handle) => (
        <Row
          title={method.payment_type}
          subtitle={aboutOf(method)}
          left={handle}
          right={<Icon name="chevron-right" color={GRAY5} />}
          onPress={() => open(method)}
          isSortable
        />
      )}
    </SortScreen>
  );
}

const aboutOf = ({ payment_type_id, bank_name, bt_account_no, name }: OnlinePaymentMethod) =>
  payment_type_id === 'BT' ? `${bank_name ?? ''} (${bt_account_no ?? ''})` : name;

const NONE: OnlinePaymentMethod[] = [];
