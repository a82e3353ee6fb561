import { StyleSheet, View } from 'react-native';
import {
  GET_POS_PAYMENT_MODE_ACTION,
  SORT_POS_PAYMENT_MODE_ACTION,
  type PosPaymentMode,
} from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5, IMG_NO_PRODUCT } from '@/theme';
import { sameId } from '@/utils';

/** Cash is part of every store and stays as it is. */
const CASH = 1;
const ALL = { per_page: 1000 };

/** How customers can pay at the till, in the order in which the till offers it. */
export function PaymentModes() {
  const record = useRecord<PosPaymentMode[]>(() => GET_POS_PAYMENT_MODE_ACTION({ ...ALL, page: 1 }));
  const reload = () => void record.reload();

  const open = (mode: PosPaymentMode) =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'DETAIL_PAYMENT_SCREEN',
      params: { ...mode, reload, title: mode.name },
    });
  const add = () =>
    NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_PAYMENT_SCREEN', params: { reload } });

  async function sort(sorted_ids: Parameters<typeof SORT_POS_PAYMENT_MODE_ACTION>[0]['sorted_ids']) {
    const { status } = await SORT_POS_PAYMENT_MODE_ACTION({ sorted_ids }, ALL);
    if (status) await record.reload();
  }

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={add}
      addLabel="addPayment"
      onSave={sort}
    >
      {(mode, handle) => {
        const isCash = sameId(mode.id, CASH);
        return (
          <Row
            title={mode.payment_type}
            subtitle={nameWithCharge(mode)}
            left={isCash ? <View style={styles.noHandle} /> : handle}
            right={!isCash && <Icon name="chevron-right" color={GRAY5} />}
            onPress={isCash ? undefined : () => open(mode)}
            isSortable={!isCash}
          />
        );
      }}
    </SortScreen>
  );
}

const nameWithCharge = ({ name, extra_charge_percent }: PosPaymentMode) =>
  Number(extra_charge_percent) > 0 ? `${name} ${extra_charge_percent}%` : name;

const NONE: PosPaymentMode[] = [];

const styles = StyleSheet.create({ noHandle: { width: 24 } });
