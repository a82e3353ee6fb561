import { useState } from 'react';
import { Text } from 'react-native';
import { POST_GRAB_FOOD_UPDATE_NOTIF_ACTION, type Channel } from '@/actions/ServiceFacade';
import { ApprovalBanner, Notice, Page } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { useApplications } from '../useApplications';
import { Invitation } from './Invitation';
import { PaymentList } from './PaymentList';
import { RequestDialog } from './RequestDialog';
import { isWallet, noticesOf, overview } from './status';
import { WalletQuestion } from './WalletQuestion';

const DIGITAL_PAYMENT = 1;

export function DigitalPayment() {
  const record = useApplications();
  const [shown, setShown] = useState<Channel>();
  const [isAsking, setAsking] = useState(false);
  const { modDigitalPay } = language;

  const group = record.data?.find(({ id }) => sameId(id, DIGITAL_PAYMENT));
  const items = group?.thirdparty_items ?? [];
  const { hasWallets, hasQris, listed } = overview(items);

  /** Optimistic: if the request fails, the next load shows the notice again. */
  function dismiss(activation: Id) {
    const seen = items.map((item) => ({
      ...item,
      main_store: (item.main_store ?? []).map((one) =>
        sameId(one.id, activation) ? { ...one, is_notif: 0 as const } : one,
      ),
    }));
    record.replace(record.data!.map((one) => (one === group ? { ...one, thirdparty_items: seen } : one)));
    void POST_GRAB_FOOD_UPDATE_NOTIF_ACTION({ activation_id: activation, status: 0 });
  }

  const applyForQris = () =>
    NavigationService.navigate('DIGITAL_PAYMENT_NAVIGATOR', {
      screen: 'QRIS_SUBMISSION_FORM_SCREEN',
      params: { title: modDigitalPay.zmtQrisSubmission },
    });

  const applyForWallets = (ever_registered: 0 | 1, selectedEwalletEver?: { id: Id }[]) =>
    NavigationService.navigate('DIGITAL_PAYMENT_NAVIGATOR', {
      screen: 'EWALLET_SPLASH_SUBMISSION_FORM_SCREEN',
      params: { title: modDigitalPay.submissionDigitalPay, ever_registered, selectedEwalletEver },
    });

  const askWhich = () =>
    NavigationService.navigate('DIGITAL_PAYMENT_NAVIGATOR', {
      screen: 'EWALLET_EVER_REGISTER_FORM_SCREEN',
      params: { title: modDigitalPay.everRegisteredDigitalPay, ever_registered: 1 },
    });

  return (
    <Page record={record} onRefresh={record.reload}>
      {noticesOf(items).map((notice) => (
        <ApprovalBanner key={notice.id} {...notice} onClose={() => dismiss(notice.id)} />
      ))}
      {hasQris && hasWallets && (
        <Text role="heading" style={TextStyles.bold2}>
          {group?.name}
        </Text>
      )}
      {listed.length > 0 && <PaymentList items={listed} onOpen={setShown} />}
      {!hasQris && <Invitation kind="qris" onPress={applyForQris} />}
      {!hasWallets && <Invitation kind="wallets" onPress={() => setAsking(true)} />}
      {!hasQris && !hasWallets && <Notice text={modDigitalPay.activateOther} />}
      <RequestDialog
        item={shown}
        onClose={() => setShown(undefined)}
        onApply={(item) => (isWallet(item) ? applyForWallets(1, [{ id: item.id }]) : applyForQris())}
      />
      <WalletQuestion
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onAnswer={(ever) => (ever ? askWhich() : applyForWallets(0))}
      />
    </Page>
  );
}
