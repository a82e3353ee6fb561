import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNLOAD_RECEIPT_NOTE_ACTION } from '@/actions/ServiceFacade';
import { Loading, EmptyOrError, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PdfPage } from '@/platform/ui/PdfPage';
import type { ReadResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { WHITE } from '@/theme';
import { mayDownload } from '../../mayDownload';

async function fetchReceipt(): Promise<ReadResult<string>> {
  const inStore = pinStore();
  if (!(await mayDownload())) return { status: false };
  const { status, data } = await inStore(() => DOWNLOAD_RECEIPT_NOTE_ACTION());
  return status && data ? { status, data } : { status: false };
}

export function PreviewReceiptNote() {
  const receipt = useRecord<string>(fetchReceipt);
  const [broken, setBroken] = useState<string>();
  const retry = () => {
    setBroken(undefined);
    void receipt.reload();
  };
  if (receipt.phase === 'loading') return <Loading />;
  if (!receipt.data || broken === receipt.data)
    return <EmptyOrError text={language.loadFailed} onRetry={retry} />;
  return (
    <View style={styles.page}>
      <PdfPage uri={receipt.data} onError={() => setBroken(receipt.data)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: WHITE } });
