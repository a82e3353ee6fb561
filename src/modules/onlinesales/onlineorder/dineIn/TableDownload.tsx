import { StyleSheet, View } from 'react-native';
import {
  DOWNLOAD_ONLINE_STORE_MENU_BOOK_ITEMS_ACTION,
  type LayoutTable,
  type RestaurantLayout,
} from '@/actions/ServiceFacade';
import {
  DialogHead,
  Icon,
  ImageFallback,
  MainButton,
  Row,
  useCloseThen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE } from '@/theme';

export type BannerKind = 'qrcode' | 'banner';

/** `name` goes into the file name, `letter` into the request. */
const SHAPES = [
  { name: 'portrait', letter: 'P', sample: 'potrait' },
  { name: 'landscape', letter: 'L', sample: 'landscape' },
  { name: 'square', letter: 'S', sample: 'square' },
] as const;

type Props = { table: LayoutTable; layout: RestaurantLayout; kind: BannerKind; onClose: () => void };

/** Downloads a table's QR code, or its banner in the chosen shape. */
export function TableDownload({ table, layout, kind, onClose }: Props) {
  const { modGlobal, modOnlineOrder } = language;
  const closeAnd = useCloseThen();
  const samples = table.url_sample_banner;

  const download = (shape?: (typeof SHAPES)[number]) =>
    closeAnd(() => {
      const query = {
        resto_layout_id: layout.id,
        type_baner: shape ? 2 : 1,
        type_orientation: shape?.letter,
        is_preview: 0,
      };
      const name = [layout.name, table.name, kind, shape?.name].filter(Boolean).join('_');
      void DOWNLOAD_ONLINE_STORE_MENU_BOOK_ITEMS_ACTION(table.id, query, `${name}.png`);
    }, 500);

  return (
    <>
      <DialogHead
        title={kind === 'qrcode' ? modGlobal.qrCode : modOnlineOrder.chooseModel}
        onClose={onClose}
      />
      <View style={styles.sheet}>
        {kind === 'qrcode' ? (
          <>
            <ImageFallback uri={samples?.qrcode} disabled style={styles.code} />
            <MainButton
              title={modGlobal.download}
              onPress={() => download()}
              containerStyle={styles.button}
            />
          </>
        ) : (
          SHAPES.map((shape) => (
            <Row
              key={shape.name}
              title={modOnlineOrder[shape.name]}
              left={<ImageFallback uri={samples?.[shape.sample]} resizeMode="contain" disabled />}
              right={<Icon name="download" color={PRIMARY_COLOR} />}
              onPress={() => download(shape)}
              style={styles.shape}
            />
          ))
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: SPACE.m, padding: SPACE.l, paddingTop: 0 },
  code: { width: 200, height: 200, alignSelf: 'center' },
  button: { alignSelf: 'stretch' },
  shape: { marginBottom: 0 },
});
