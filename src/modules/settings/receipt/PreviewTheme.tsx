import { useState } from 'react';
import { Alert, StyleSheet, View } from 'react-native';
import {
  DOWNLOAD_RECEIPT_ACTION,
  GET_SETTING_RECEIPT_ACTION,
  SAVE_RECEIPT_ACTION,
  type ReceiptTheme,
} from '@/actions/ServiceFacade';
import { Icon, Loading, Problem, useOnce, useRecord, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { askToSave } from '@/platform/files';
import { PdfPage } from '@/platform/PdfPage';
import { PRIMARY_COLOR, SHADOW, SPACE, WHITE } from '@/theme';

type Preview = { uri: string; theme?: ReceiptTheme };

async function fetchPreview() {
  const setting = await GET_SETTING_RECEIPT_ACTION();
  if (!(await askToSave())) {
    Alert.alert('Permission Denied!', 'You need to give storage permission to download the file');
    return { status: false, data: undefined };
  }
  const { status, data } = await DOWNLOAD_RECEIPT_ACTION();
  const theme = (setting.status && setting.data.salestheme) || undefined;
  return { status, data: data === undefined ? undefined : ({ uri: data, theme } as Preview) };
}

/** The sales receipt as the buyer gets it. */
export function PreviewTheme() {
  const stack = useStack('SALES_RECEIPT_NAVIGATOR');
  const preview = useRecord<Preview>(fetchPreview);
  const [broken, setBroken] = useState<string>();
  const [save] = useOnce(() => SAVE_RECEIPT_ACTION({}, `${language.salesReceipt}.pdf`));
  const reload = () => {
    setBroken(undefined);
    void preview.reload();
  };
  if (preview.phase === 'loading') return <Loading />;
  const { uri, theme } = preview.data ?? {};
  return (
    <View style={styles.page}>
      {!uri || broken === uri ? (
        <Problem text={language.loadFailed} onRetry={reload} />
      ) : (
        <PdfPage key={uri} uri={uri} onError={() => setBroken(uri)} />
      )}
      <View style={styles.tools}>
        <Icon
          name="download"
          label="download"
          color={PRIMARY_COLOR}
          onPress={() => void save()}
          container={styles.tool}
        />
        <Icon
          name="edit-2"
          label="modSalesReceipt.chooseReceiptDesign"
          color={PRIMARY_COLOR}
          onPress={() => stack.navigate('CHANGE_THEME_RECEIPT', { currentTheme: theme, reload })}
          container={styles.tool}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  tools: { position: 'absolute', right: SPACE.l, bottom: 32, gap: SPACE.m },
  tool: { width: 48, height: 48, borderRadius: 24, backgroundColor: WHITE, ...SHADOW.raised },
});
