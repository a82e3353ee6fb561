import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_ONLINE_STORE_LAYOUT_ACTION,
  GET_ONLINE_STORE_LAYOUT_ITEMS_ACTION,
  type LayoutTable,
  type RestaurantLayout,
} from '@/actions/ServiceFacade';
import {
  Icon,
  ImageFallback,
  InputList,
  Loading,
  Modal,
  Page,
  EmptyOrError,
  Shadowed,
  Touch,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { NoLayout } from './NoLayout';
import { TableDownload, type BannerKind } from './TableDownload';

export function OnlineOrderDineInDetail() {
  const layouts = useRecord<RestaurantLayout[]>(GET_ONLINE_STORE_LAYOUT_ACTION, { onFocus: true });
  const [chosen, setChosen] = useState<RestaurantLayout>();
  const layout = layouts.data?.find(({ id }) => sameId(id, chosen?.id)) ?? layouts.data?.[0];
  const tables = useRecord<LayoutTable[]>(
    () => GET_ONLINE_STORE_LAYOUT_ITEMS_ACTION({ resto_layout_id: layout?.id, page: 1, per_page: 999 }),
    { key: layout?.id, enabled: layout !== undefined },
  );
  const [open, setOpen] = useState<{ table: LayoutTable; kind: BannerKind }>();
  const close = () => setOpen(undefined);

  if (layouts.phase === 'ready' && !layout)
    return (
      <Page>
        <NoLayout />
      </Page>
    );

  return (
    <Page record={layouts}>
      <InputList
        data={(layouts.data ?? []).map((one) => ({ ...one, value: one.name }))}
        value={layout && { id: layout.id }}
        onChange={setChosen}
      />
      {tables.phase === 'loading' && <Loading />}
      {tables.phase === 'failed' && (
        <EmptyOrError text={language.loadFailed} onRetry={() => void tables.reload()} />
      )}
      {tables.data?.length === 0 && <EmptyOrError text={language.ordering.noTables} />}
      <View style={styles.tables}>
        {tables.data?.map((table) => {
          const tile = (kind: BannerKind, title: string, uri?: string) => (
            <Tile title={title} uri={uri} onPress={() => setOpen({ table, kind })} />
          );
          return (
            <Shadowed key={table.id} style={styles.table}>
              <Text style={[TextStyles.bold2, styles.name]}>{table.name}</Text>
              {tile('qrcode', language.modGlobal.qrCode, table.url_sample_banner?.qrcode)}
              {tile('banner', language.ordering.tableBanner, table.url_sample_banner?.square)}
            </Shadowed>
          );
        })}
      </View>
      <Modal isVisible={open !== undefined} onClose={close} backdropOpacity={0.4}>
        {open && layout && <TableDownload {...open} layout={layout} onClose={close} />}
      </Modal>
    </Page>
  );
}

const Tile = ({ title, uri, onPress }: { title: string; uri?: string; onPress: () => void }) => (
  <Touch onPress={onPress} pressedOpacity={0.7}>
    <ImageFallback uri={uri} disabled style={styles.tile} />
    <View style={styles.caption}>
      <Icon name="download" size={14} color={PRIMARY_COLOR} container={styles.arrow} />
      <Text style={TextStyles.smallSemiBoldBlue}>{title}</Text>
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  tables: { gap: SPACE.m },
  table: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  name: { flex: 1 },
  tile: { width: 88, height: 88, borderRadius: 8 },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACE.xs },
  arrow: { width: 16, height: 24 },
});
