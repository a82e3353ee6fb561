import { StyleSheet } from 'react-native';
import { SwitchLabel, useSavedSettings } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { GRAY3, TextStyles } from '@/theme';

type Props = {
  document: { is_paid?: Flag };
  disabled?: boolean;
  onSave: (status: 0 | 1) => Promise<{ status: boolean }>;
};

/** Marks a document as paid or unpaid. */
export function PaidSwitch({ document, disabled, onSave }: Props) {
  const saved = useSavedSettings(document, ({ is_paid }) => onSave(is_paid === 1 ? 1 : 0));
  return (
    <SwitchLabel
      label={language.paid}
      textStyle={TextStyles.regular14GreyDark}
      style={styles.line}
      {...saved.flag('is_paid')}
      disabled={disabled}
    />
  );
}

const styles = StyleSheet.create({ line: { borderTopWidth: 1, borderTopColor: GRAY3 } });
