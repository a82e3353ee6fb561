/*
 * Lets the user pick a restaurant layout and shows, for each of its tables, a sample of the QR
 * code and of the banner. Two reads depend on each other: the layouts come first, and the id of
 * the current layout then drives the read of the tables. Pressing the download icon on a sample
 * stores the table and the kind in `open`, which opens the dialog with `TableDownload`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_ONLINE_STORE_LAYOUT_ACTION,
  GET_ONLINE_STORE_LAYOUT_ITEMS_ACTION,
  type LayoutTable,
  type RestaurantLayout,
} from '@/actions/ServiceFacade';
import { IMG_NO_BANNER_DINEIN } from '@/assets/empty';
import {
  Icon,
  ImageFallback,
  InputList,
  Loading,
  MainButton,
  Modal,
  Page,
  Problem,
  Shadowed,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { sameId } from '@/utils';
import { openLayouts } from './DineIn';
import { TableDownload, type BannerKind } from './TableDownload';

/** The codes and banners that stand on the tables. */
export function OnlineOrderDineInDetail() {
  const { modOnlineOrder } = language;
  const layouts = useRecord<RestaurantLayout[]>(() => GET_ONLINE_STORE_LAYOUT_ACTION(), { onFocus: true });
  const [chosen, setChosen] = useState<RestaurantLayout>();
  // The choice is looked up by id in the latest list, so a layout that was renamed shows its new
  // name and one that is gone gives way to the first. With nothing chosen the first is used too,
  // and with an empty list this is undefined.
  const layout = layouts.data?.find(({ id }) => sameId(id, chosen?.id)) ?? layouts.data?.[0];
  // Waits until a layout is known, since the request needs its id; the id is also the key, so that
  // another layout leads to another read. One page of up to 999 tables stands in for paging.
  const tables = useRecord<LayoutTable[]>(
    () => GET_ONLINE_STORE_LAYOUT_ITEMS_ACTION({ resto_layout_id: layout?.id, page: 1, per_page: 999 }),
    { key: layout?.id, enabled: layout !== undefined },
  );
  // Table and kind are kept together because the dialog needs both. Undefined means closed.
  const [open, setOpen] = useState<{ table: LayoutTable; kind: BannerKind }>();
  const close = () => setOpen(undefined);

  // The phase has to be checked as well: while the layouts are loading or have failed there is no
  // layout either, and the page would wrongly claim that none exists.
  if (layouts.phase === 'ready' && !layout)
    return (
      <Page>
        <Problem text={modOnlineOrder.noResLayout} picture={IMG_NO_BANNER_DINEIN} />
        <MainButton title={modOnlineOrder.setResLayout} onPress={openLayouts} />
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
        <Problem text={language.loadFailed} onRetry={() => void tables.reload()} />
      )}
      {tables.data?.length === 0 && <Problem text={language.ordering.noTables} />}
      <View style={styles.tables}>
        {tables.data?.map((table) => {
          // Both samples of a table share this helper, which binds the table of the current row to
          // the kind that was pressed.
          const tile = (kind: BannerKind, uri: string) => (
            <Tile uri={uri} onPress={() => setOpen({ table, kind })} />
          );
          return (
            <Shadowed key={table.id} style={styles.table}>
              <Text style={[TextStyles.semiBold1, styles.name]}>{table.name}</Text>
              {tile('qrcode', table.url_sample_banner.qrcode)}
              {tile('banner', table.url_sample_banner.square)}
            </Shadowed>
          );
        })}
      </View>
      <Modal isVisible={open !== undefined} onClose={close} backdropOpacity={0.4}>
        {open && layout && <TableDownload {...open} layout={layout} />}
      </Modal>
    </Page>
  );
}

/**
 * The picture itself is disabled, so the download icon lying over its middle is what takes the
 * press: 24 from the top and left of a tile of 88.
 */
const Tile = ({ uri, onPress }: { uri: string; onPress: () => void }) => (
  <View>
    <ImageFallback uri={uri} disabled style={styles.tile} />
    <Icon
      name="download"
      color={PRIMARY_COLOR}
      label="modGlobal.download"
      onPress={onPress}
      container={styles.badge}
    />
  </View>
);

const styles = StyleSheet.create({
  tables: { gap: SPACE.m },
  table: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  name: { flex: 1 },
  tile: { width: 88, height: 88, borderRadius: 8 },
  badge: { position: 'absolute', top: 24, left: 24, borderRadius: 20, backgroundColor: WHITE },
});
