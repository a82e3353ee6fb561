import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { UPDATE_PURCHASE_INFO_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import {
  afterDialog,
  Fact,
  Icon,
  Input,
  InputDate,
  mayOpenStockDocument,
  Modal,
  Notice,
  Section,
  SheetForm,
  SideButton,
  SwitchLabel,
  useBooking,
  useDraft,
  useIfFocused,
  useRights,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { isClosed } from '../purchaseRules';

/** Opens the new incoming stock document, with its list underneath in the stack. */
function openIncomingStock(id: Id) {
  NavigationService.navigate('DASHBOARD_NAVIGATOR', {
    screen: 'INVENTORY_SCREEN',
    params: { screen: 'INCOMING_SCREEN' },
  });
  const document = { id, title: language.modInventory.addIncomeStock };
  setTimeout(
    () =>
      NavigationService.navigate('INVENTORY_NAVIGATOR', {
        screen: 'INVENTORY_INCOMING_DETAIL_SCREEN',
        params: document,
      }),
    10,
  );
}

type Props = { purchase: PurchaseRecord; reload: () => unknown };

export function Receipt({ purchase, reload }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const open = () => setOpen(true);
  const canChange = !isClosed(purchase);
  const { received_date, received_no } = purchase;
  const isReceived = Boolean(received_date || received_no);
  return (
    <Section
      title={language.purchases.goodsReceived}
      action={
        canChange &&
        isReceived && (
          <Icon name="edit-2" size={16} color={PRIMARY_COLOR} label="purchases.receive" onPress={open} />
        )
      }
    >
      {canChange && !isReceived ? (
        <SideButton
          title={language.purchases.receive}
          iconBefore={{ name: 'package', color: PRIMARY_COLOR, container: styles.icon }}
          textStyle={TextStyles.semiBoldBlueDark}
          containerStyle={styles.button}
          onPress={open}
        />
      ) : (
        <>
          <Fact
            label={language.receiptDate}
            value={received_date ? formatWithLocale(received_date, 'd MMMM yyyy') : '-'}
          />
          <Fact label={language.receiptNumber} value={received_no || '-'} />
        </>
      )}
      <Modal place="bottom" isVisible={isOpen} onClose={close} backdropOpacity={0.4}>
        <Fields purchase={purchase} reload={reload} onClose={close} />
      </Modal>
    </Section>
  );
}

function Fields({ purchase, reload, onClose }: Props & { onClose: () => void }) {
  const ifFocused = useIfFocused();
  const mayOpenStock = mayOpenStockDocument(useRights(), 'stock_in', { isDraft: true });
  const book = useBooking(['purchase', purchase.id]);
  const { values, set, text } = useDraft({
    received_date: purchase.received_date || formatWithLocale(),
    received_no: purchase.received_no ?? '',
    is_add_stock: false,
  });
  const { received_date, received_no, is_add_stock } = values;

  async function save() {
    const result = await book(() =>
      UPDATE_PURCHASE_INFO_ACTION(
        { received_date, received_no, add_incoming_stock: is_add_stock ? 1 : 0 },
        purchase.id,
      ),
    );
    if (!result.status) return result;
    const stock = is_add_stock && result.data?.stock_in_out_id;
    if (stock && mayOpenStock) afterDialog(() => ifFocused(() => openIncomingStock(stock)));
    await reload();
    return result;
  }

  return (
    <SheetForm title={language.purchases.goodsReceived} onSave={save} onClose={onClose}>
      <InputDate
        title={language.receiptDate}
        value={received_date}
        onChange={(date) => set({ received_date: date })}
      />
      <Input title={language.receiptNumber} {...text('received_no')} />
      <SwitchLabel
        label={language.addToStock}
        value={is_add_stock}
        onSwitch={(on) => set({ is_add_stock: on })}
      />
      {is_add_stock && <Notice text={language.stockDraft.onlyTracked} />}
    </SheetForm>
  );
}

const styles = StyleSheet.create({ button: { height: 44, marginBottom: SPACE.s }, icon: { width: 28 } });
