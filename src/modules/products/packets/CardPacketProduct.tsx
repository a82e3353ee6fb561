import { StyleSheet, Text, View } from 'react-native';
import type { ProductComboRecord } from '@/actions/ServiceFacade';
import { ImageFallback, Shadowed, StatusBadge, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY1, RED, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';
import { CardOptions } from '../CardOptions';

export function CardPacketProduct({ item }: { item: ProductComboRecord }) {
  const { modGlobal, modProduct, unlimitedEng } = language;
  const isPublished = isOn(item.published);

  const open = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'TAB_DETAIL_PACKET_PRODUCT_SCREEN',
      params: { ...item, title: item.name },
    });
  const copy = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'COPY_PACKET_PRODUCT_SINGLE_SCREEN',
      params: { ...item, title: modProduct.copyProductCombo },
    });

  const fact = (label: string, value?: string) => (
    <View style={styles.fact}>
      <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
      <Text numberOfLines={1} style={[TextStyles.semiBold, styles.value]}>
        {value || '-'}
      </Text>
    </View>
  );
  return (
    <Shadowed style={styles.card}>
      <Touch aria-label={item.name} pressedOpacity={0.7} onPress={open} style={styles.face}>
        <ImageFallback uri={item.photo_md} disabled style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={TextStyles.bold}>
              {item.name}
            </Text>
            <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
              {isPublished ? `${modGlobal.published} ${item.fpublished_date ?? ''}` : modGlobal.unpublished}
            </Text>
          </View>
          <View style={styles.fact}>
            <Text style={TextStyles.regularSmallGreyDark}>{language.qty}</Text>
            {isOn(item.is_out_stock) ? (
              <StatusBadge text={modGlobal.outOfStock} color={RED} />
            ) : (
              <Text style={TextStyles.semiBold}>{unlimitedEng}</Text>
            )}
          </View>
          {fact(modGlobal.onlinePrice, item.fsell_price)}
          {fact(modGlobal.storePrice, item.fsell_price_pos)}
        </View>
      </Touch>
      <CardOptions
        item={item}
        options={[{ option: modProduct.copyProductCombo, icon: { name: 'copy' }, handler: copy }]}
        style={styles.menu}
      />
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.s + 2, borderRadius: 10 },
  face: { flexDirection: 'row', borderRadius: 10, overflow: 'hidden' },
  picture: { width: 110, height: 131, borderRadius: 0 },
  texts: { flex: 1, paddingHorizontal: SPACE.m, paddingTop: SPACE.s },
  head: { flexGrow: 1, gap: 2, paddingRight: 28 },
  fact: {
    minHeight: 27,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY1,
  },
  value: { flexShrink: 1 },
  menu: { position: 'absolute', top: 0, right: 0 },
});
