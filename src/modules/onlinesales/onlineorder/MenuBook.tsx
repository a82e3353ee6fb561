import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNLOAD_ONLINE_STORE_MENU_BOOK_ACTION } from '@/actions/ServiceFacade';
import {
  IMG_MENU_BOOK_LANDSCAPE,
  IMG_MENU_BOOK_PORTRAIT,
  IMG_MENU_BOOK_SQUARE,
  IMG_QRCODE,
} from '@/assets/devices';
import { IcBannerDinein, IcMenuBook } from '@/assets/icons';
import {
  closeThen,
  Icon,
  ListSheet,
  Page,
  Row,
  Section,
  SwitchLabel,
  useMay,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { PRIMARY_COLOR, SPACE } from '@/theme';
import { isOn } from '@/utils';
import { LinkRow } from './LinkRow';
import { useOnlineSettings } from './useOnlineSettings';

/** Print layouts of the menu's QR code. */
const FORMS = [
  { label: 'landscape', picture: IMG_MENU_BOOK_LANDSCAPE, query: { type_baner: '2', type_orientation: 'L' } },
  { label: 'portrait', picture: IMG_MENU_BOOK_PORTRAIT, query: { type_baner: '2', type_orientation: 'P' } },
  { label: 'square', picture: IMG_MENU_BOOK_SQUARE, query: { type_baner: '2', type_orientation: 'S' } },
  { label: 'qrOnly', picture: IMG_QRCODE, query: { type_baner: '1' } },
] as const;

export function MenuBook() {
  const { modGlobal, modOnlineOrder } = language;
  const store = useSelectedStore();
  const mayChange = useMay('online_order_menu_book')('update');
  const { record, settings, flag } = useOnlineSettings();
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  const download = ({ label, query }: (typeof FORMS)[number]) =>
    void DOWNLOAD_ONLINE_STORE_MENU_BOOK_ACTION(query, `${modOnlineOrder[label]}_${store.name}.png`);

  return (
    <Page record={record} onRefresh={record.reload}>
      <Section title={modOnlineOrder.menuBook}>
        <View style={styles.prices}>
          <Image source={IcMenuBook} contentFit="contain" style={styles.book} />
          <SwitchLabel
            style={styles.switch}
            label={modOnlineOrder.showMenuPrice}
            desc={`${modOnlineOrder.menuBook}: ${isOn(settings.active_book_menu) ? modGlobal.active : modGlobal.innactive}`}
            {...flag('show_price_book_menu')}
            disabled={!mayChange}
          />
        </View>
      </Section>
      <LinkRow
        picture={IcBannerDinein}
        title={modOnlineOrder.menuBookBanner}
        subtitle={modOnlineOrder.provideBarcode}
        onPress={() => setChoosing(true)}
      />
      <ListSheet isVisible={isChoosing} onClose={close} title={modOnlineOrder.menuBookBanner}>
        <Page>
          {FORMS.map((form) => (
            <Row
              key={form.label}
              title={modOnlineOrder[form.label]}
              left={<Image source={form.picture} contentFit="contain" style={styles.form} />}
              right={<Icon name="download" color={PRIMARY_COLOR} />}
              onPress={() => closeThen(close, () => download(form), 500)}
              style={styles.row}
            />
          ))}
        </Page>
      </ListSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingBottom: SPACE.s },
  book: { width: 40, height: 40 },
  switch: { flex: 1 },
  form: { width: 64, height: 64 },
  row: { marginBottom: 0 },
});
