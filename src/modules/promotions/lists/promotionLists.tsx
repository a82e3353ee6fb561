import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { GET_PROMOTION_POS_ACTION, type PromotionRecord } from '@/actions/ServiceFacade';
import { Icon, ModalFilterPromotion, Row, Touch, useMay } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GREEN1, IcCopyProduct, IMG_NO_VOUCHER_DISCOUNT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { typeName } from '../discount';
import { DiscountList } from './DiscountList';

const promotions = () => ({
  module: 'promotion_pos',
  read: GET_PROMOTION_POS_ACTION,
  empty: language.promotion_pos_not_found,
  columns: [
    { value: 'title', name: language.modGlobal.title },
    { value: 'promo_type_id', name: language.modDiscount.promoType },
  ],
});

type Code = Pick<PromotionRecord, 'promo_type_id'>;

export function Promotions() {
  const may = useMay('promotion_pos');
  const { copyDisc, copyDiscStore, promoType } = language.modDiscount;
  const open = (data: PromotionRecord) =>
    NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
      screen: 'PROMOTION_POS_DETAIL_SCREEN',
      params: { data, title: data.title },
    });
  const type = ({ promo_type_id }: Code) => (
    <View style={[styles.side, styles.type]}>
      <Text style={TextStyles.regularSmallGreyDark}>{promoType}</Text>
      <Text style={[TextStyles.bold, styles.name]}>{typeName(promo_type_id, 'classic')}</Text>
    </View>
  );
  return (
    <DiscountList
      {...promotions()}
      count={may('update') ? 'item' : undefined}
      top={
        may('update') ? (
          <Touch
            onPress={() =>
              NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
                screen: 'PROMOTION_POS_COPY_SCREEN',
                params: { title: copyDisc },
              })
            }
            style={styles.copy}
          >
            <Text style={[TextStyles.bold1White, styles.grows]}>{copyDiscStore}</Text>
            <Image source={IcCopyProduct} style={styles.picture} />
          </Touch>
        ) : null
      }
      addLabel="modDiscount.addDisc"
      form="PROMOTION_POS_FORM_SCREEN"
    >
      {(promotion, mayOpen) => (
        <Row
          title={promotion.title}
          subtitle={`${language.modGlobal.activeDate} ${promotion.active_date}`}
          right={type(promotion)}
          onPress={mayOpen ? () => open(promotion) : undefined}
        />
      )}
    </DiscountList>
  );
}

/** The successor of `Promotions`, with a filter. */
export function PromotionPos() {
  const open = (data: PromotionRecord) =>
    NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
      screen: 'PROMOTION_POS_NEW_DETAIL_SCREEN',
      params: { data, title: data.title },
    });
  return (
    <DiscountList
      {...promotions()}
      sheet={ModalFilterPromotion}
      count="item"
      emptyPicture={IMG_NO_VOUCHER_DISCOUNT}
      addLabel="addPromotion"
      form="PROMOTION_POS_NEW_FORM_SCREEN"
    >
      {(promotion, mayOpen) => (
        <Row
          title={promotion.title}
          subtitle={[promotion.factive_date, promotion.fexpiry_date].filter(Boolean).join(' - ')}
          right={
            <>
              <Text style={[TextStyles.bold, styles.side, styles.name]}>
                {typeName(promotion.promo_type_id, 'new')}
              </Text>
              {mayOpen && <Icon name="edit-2" color={PRIMARY_COLOR} container={styles.pencil} />}
            </>
          }
          onPress={mayOpen ? () => open(promotion) : undefined}
        />
      )}
    </DiscountList>
  );
}

const styles = StyleSheet.create({
  type: { alignItems: 'flex-end', gap: 2 },
  side: { maxWidth: '45%' },
  name: { textAlign: 'right' },
  copy: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginBottom: SPACE.m,
    paddingHorizontal: SPACE.l,
    borderRadius: 10,
    backgroundColor: GREEN1,
  },
  grows: { flex: 1 },
  picture: { width: 28, height: 28 },
  pencil: { width: 24 },
});
