import { StyleSheet } from 'react-native';
import { maySave } from '@/actions/ServiceFacade';
import { SideButton, useOnce } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

/** Saves the list below it as a sheet. */
export function ExcelButton({ onSave }: { onSave: () => Promise<unknown> }) {
  const [save, isSaving] = useOnce(async () => (await maySave()) && onSave());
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
