import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { GRAY3, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';

type Props = {
  document: { is_paid?: Flag };
  disabled?: boolean;
  /** Once this settles, the switch shows the stored value again. */
  onSave: (status: 0 | 1) => Promise<unknown>;
};

/** Marks a document as paid or unpaid. */
export function PaidSwitch({ document, disabled, onSave }: Props) {
  const [requested, setRequested] = useState<boolean>();
  async function pay(isPaid: boolean) {
    setRequested(isPaid);
    await onSave(isPaid ? 1 : 0);
    setRequested(undefined);
  }
  return (
    <SwitchLabel
      label={language.paid}
      textStyle={TextStyles.regular14GreyDark}
      style={styles.line}
      value={requested ?? isOn(document.is_paid)}
      disabled={disabled}
      onSwitch={(isPaid) => void pay(isPaid)}
    />
  );
}

const styles = StyleSheet.create({ line: { borderTopWidth: 1, borderTopColor: GRAY3 } });
