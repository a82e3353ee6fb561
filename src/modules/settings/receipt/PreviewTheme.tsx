import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DOWNLOAD_RECEIPT_ACTION,
  GET_SETTING_RECEIPT_ACTION,
  SAVE_RECEIPT_ACTION,
  type ReceiptTheme,
} from '@/actions/ServiceFacade';
import {
  EditIcon,
  Icon,
  Loading,
  RecordFrame,
  useSingleFlight,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ReadResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { GRAY10, PRIMARY_COLOR, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { Preview, readPreview } from '../Preview';
import { clampPreviewZoom, MAX_ZOOM, Zoomable } from './Zoomable';

type ThemePreview = { uri: string; theme?: ReceiptTheme };

async function fetchPreview(): Promise<ReadResult<ThemePreview>> {
  const inStore = pinStore();
  const setting = await GET_SETTING_RECEIPT_ACTION();
  const preview = await inStore(() => readPreview(DOWNLOAD_RECEIPT_ACTION));
  const theme = (setting.status && setting.data.salestheme) || undefined;
  return preview.status ? { status: true, data: { uri: preview.data, theme } } : { status: false };
}

export function PreviewTheme() {
  const stack = useStack('SALES_RECEIPT_NAVIGATOR');
  const preview = useRecord<ThemePreview>(fetchPreview, { isFile: true });
  const [zoom, setZoom] = useState(1);
  const [save] = useSingleFlight(() => SAVE_RECEIPT_ACTION({}, `${language.salesReceipt}.pdf`));
  if (preview.phase === 'loading' || (preview.isStale && !preview.hasReloadFailed)) return <Loading />;
  const { uri, theme } = preview.data ?? {};
  return (
    <RecordFrame record={preview}>
      <Zoomable zoom={zoom} onZoom={setZoom}>
        <Preview uri={uri} maxZoom={1} reload={preview.reload} />
      </Zoomable>
      <View style={[styles.tools, styles.left]}>
        <Icon
          name="plus"
          label="modSalesReceipt.zoomIn"
          color={zoom < MAX_ZOOM ? PRIMARY_COLOR : GRAY10}
          onPress={() => setZoom(clampPreviewZoom(zoom + 0.5))}
          container={styles.tool}
        />
        <Text style={[TextStyles.smallSemiBold, styles.percent]}>{Math.round(zoom * 100)}%</Text>
        <Icon
          name="minus"
          label="modSalesReceipt.zoomOut"
          color={zoom > 1 ? PRIMARY_COLOR : GRAY10}
          onPress={() => setZoom(clampPreviewZoom(zoom - 0.5))}
          container={styles.tool}
        />
      </View>
      <View style={[styles.tools, styles.right]}>
        <Icon
          name="download"
          label="download"
          color={PRIMARY_COLOR}
          onPress={() => void save()}
          container={styles.tool}
        />
        <EditIcon
          label="modSalesReceipt.chooseReceiptDesign"
          onPress={() => stack.navigate('CHANGE_THEME_RECEIPT', { currentTheme: theme })}
          container={styles.tool}
        />
      </View>
    </RecordFrame>
  );
}

const styles = StyleSheet.create({
  tools: { position: 'absolute', bottom: 32, alignItems: 'center', gap: SPACE.m },
  right: { right: SPACE.l },
  left: { left: SPACE.l },
  percent: {
    overflow: 'hidden',
    paddingHorizontal: SPACE.s,
    paddingVertical: SPACE.xs,
    borderRadius: 10,
    backgroundColor: WHITE,
  },
  tool: { width: 48, height: 48, borderRadius: 24, backgroundColor: WHITE, ...SHADOW.raised },
});
