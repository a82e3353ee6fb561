import { useState } from 'react';
import { Alert, StyleSheet, View } from 'react-native';
import { DOWNLOAD_RECEIPT_NOTE_ACTION } from '@/actions/ServiceFacade';
import { Loading, Problem, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { askToSave } from '@/platform/files';
import { PdfPage } from '@/platform/PdfPage';
import { WHITE } from '@/theme';

async function fetchReceipt() {
  if (await askToSave()) return DOWNLOAD_RECEIPT_NOTE_ACTION();
  Alert.alert('Permission Denied!', 'You need to give storage permission to download the file');
  return { status: false, data: undefined };
}

/** A receipt as the tills print it. */
export function PreviewReceiptNote() {
  const receipt = useRecord<string>(fetchReceipt);
  const [broken, setBroken] = useState<string>();
  const retry = () => {
    setBroken(undefined);
    void receipt.reload();
  };
  if (receipt.phase === 'loading') return <Loading />;
  if (!receipt.data || broken === receipt.data) return <Problem text={language.loadFailed} onRetry={retry} />;
  return (
    <View style={styles.page}>
      <PdfPage uri={receipt.data} onError={() => setBroken(receipt.data)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: WHITE } });
