import { StyleSheet, View } from 'react-native';
import { DOWNLOAD_RECEIPT_NOTE_ACTION } from '@/actions/ServiceFacade';
import { Loading, useRecord } from '@/components/SharedComponents';
import { WHITE } from '@/theme';
import { Preview, readPreview } from '../../Preview';

export function PreviewReceiptNote() {
  const { phase, data, reload } = useRecord<string>(() => readPreview(DOWNLOAD_RECEIPT_NOTE_ACTION), {
    isFile: true,
  });
  if (phase === 'loading') return <Loading />;
  return (
    <View style={styles.page}>
      <Preview uri={data} reload={reload} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: WHITE } });
