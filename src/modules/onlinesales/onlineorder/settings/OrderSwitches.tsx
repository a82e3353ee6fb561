/*
 * Renders the switches for payments and table orders. Simple flags are changed through the helpers
 * that the caller passes in. Switching on the minimum amount is different: it opens a dialog, and
 * the flag is saved only together with the amount entered there.
 */
import { useState } from 'react';
import type { OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { Input, Modal, Section, SheetForm, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn, toMoney } from '@/utils';
import { saveSettings, type useOnlineSettings } from '../useOnlineSettings';
import type { PartProps } from './parts';

type Props = PartProps & Pick<ReturnType<typeof useOnlineSettings>, 'set' | 'flag'>;

export function OrderSwitches({ settings, isLocked, set, flag }: Props) {
  const { ordering } = language;
  const [isAsking, setAsking] = useState(false);
  // Not the stored amount: switching the minimum off resets it, unless one was typed on this visit.
  const [amount, setAmount] = useState(0);
  const close = () => setAsking(false);
  const hasMinimum = isOn(settings.active_minimum_payment_amount_va);

  // Builds both fields of the minimum, so the flag and the amount travel in one request. An amount
  // of 5000 switched on gives the flag 1 and the text "5000".
  const minimum = (active: 0 | 1) => ({
    active_minimum_payment_amount_va: active,
    minimum_payment_amount_va: String(amount),
  });
  // Switching off is passed on at once. Switching on clears the amount and only opens the dialog,
  // so closing it without saving leaves the minimum off.
  function switchMinimum(on: boolean) {
    if (!on) return set(minimum(0));
    setAmount(0);
    setAsking(true);
  }

  // The lock comes after the spread and therefore wins over a disabled value among the flag's
  // props.
  const row = (name: keyof OnlineOrderSettingRecord, label: string) => (
    <SwitchLabel label={label} {...flag(name)} disabled={isLocked} />
  );
  /** These fields are stored as "disabled" flags. */
  const inverted = (name: 'disable_ewallet' | 'disable_qris', label: string) => (
    <SwitchLabel
      label={label}
      value={!isOn(settings[name])}
      disabled={isLocked}
      onSwitch={(on) => set({ [name]: on ? 0 : 1 })}
    />
  );

  // The two inverted rows show the opposite of what is stored: a disable_qris of 1 appears as off,
  // and switching it on sends 0. The stored minimum is shown as money only while its own flag is
  // on.
  return (
    <>
      <Section title={ordering.payments}>
        {row('use_pay_on_the_spot', ordering.atStore)}
        {inverted('disable_ewallet', ordering.eWallets)}
        {inverted('disable_qris', ordering.qris)}
        {row('use_payment_va', ordering.virtualAccount)}
        <SwitchLabel
          label={ordering.minimumAmount}
          desc={hasMinimum ? toMoney(settings.minimum_payment_amount_va ?? 0) : undefined}
          value={hasMinimum}
          disabled={isLocked}
          onSwitch={switchMinimum}
        />
      </Section>
      <Section title={ordering.table}>
        {row('pos_dynamic_price_can_order', ordering.flexiblePrice)}
        {row('no_auth_dinein', ordering.withoutSignIn)}
      </Section>
      <Modal isVisible={isAsking} onClose={close} backdropOpacity={0.4} testID="modalMinimumPayment">
        <SheetForm title={ordering.minimumAmount} onSave={() => saveSettings(minimum(1))} onClose={close}>
          <Input
            decimal
            currency
            autoFocus
            title={ordering.minimumOrder}
            value={amount}
            onChangeText={setAmount}
          />
        </SheetForm>
      </Modal>
    </>
  );
}
