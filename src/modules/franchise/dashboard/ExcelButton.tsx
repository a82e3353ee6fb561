/*
 * A download button that runs the caller's `onSave` through `useExport` and stays disabled while
 * the export is under way, so callers need no busy state of their own.
 */
import { StyleSheet } from 'react-native';
import { SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { useExport } from './useExport';

export function ExcelButton({ onSave }: { onSave: () => Promise<unknown> }) {
  const [save, isSaving] = useExport(onSave);
  return (
    <SideButton
      title={language.modFranchise.downloadExcel}
      iconBefore={{ name: 'download', size: 18 }}
      textStyle={TextStyles.semiBold}
      disabled={isSaving}
      onPress={() => void save()}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { marginBottom: SPACE.m } });
