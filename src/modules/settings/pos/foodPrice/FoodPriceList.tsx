import { StyleSheet, Text } from 'react-native';
import {
  GET_FOOD_MARKED_PRODUCT,
  GET_FOOD_MARKING_ACTION,
  type FoodMarkedItem,
  type FoodMarkingService,
} from '@/actions/ServiceFacade';
import { Icon, ListScreen, Row, usePagedList, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY5, IMG_NO_PRODUCT, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { partnerBranding } from './branding';
import { openFoodPrice, useFoodPriceParams } from './route';
import { ServiceCard } from './ServiceCard';

export function FoodPriceList() {
  const { targetMarker, targetMarkers } = useFoodPriceParams('FOOD_PRICE_LIST_SCREEN');
  const { ojek_online_food_id, ojek_online_food_name } = targetMarker;
  const services = useRecord<FoodMarkingService[]>(() => GET_FOOD_MARKING_ACTION({}));
  const all = services.data ?? targetMarkers;
  const service = all.find((one) => sameId(one.ojek_online_food_id, ojek_online_food_id)) ?? targetMarker;
  const list = usePagedList(GET_FOOD_MARKED_PRODUCT, {
    query: { ojek_online_food_id, search: '', per_page: 20 },
  });
  const open = (item: FoodMarkedItem) =>
    openFoodPrice({
      screen: 'FOOD_PRICE_DETAIL_SCREEN',
      params: { data: item, title: item.ojek_online_food_name },
    });
  const add = () =>
    openFoodPrice({
      screen: 'FOOD_PRICE_ADD_SCREEN',
      params: {
        targetMarker: service,
        title: `${language.addProduct} ${ojek_online_food_name}`,
      },
    });
  const change = () =>
    openFoodPrice({
      screen: 'FOOD_PRICE_CHANGE_SCREEN',
      params: {
        targetMarker: service,
        title: `${language.modPOS.changePrice} ${ojek_online_food_name}`,
      },
    });
  const { color } = partnerBranding(ojek_online_food_id);
  /** Products that are added before the services were read again must get the new preset. */
  const show = (saved?: FoodMarkingService | null) =>
    services.replace(saved && all.map((one) => (one === service ? { ...one, ...saved } : one)));
  return (
    <ListScreen
      list={list}
      search
      count="product"
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={add}
      addLabel="addProduct"
      top={
        <ServiceCard
          service={service}
          all={all}
          onSaved={show}
          onChangePrices={list.items.length > 0 ? change : undefined}
        />
      }
    >
      {(item) => (
        <Row
          title={item.item_name}
          subtitle={item.fitem_sell_price}
          image={item.item_photo_md ?? null}
          right={
            <>
              <Text style={[TextStyles.smallSemiBoldWhite, styles.price, { backgroundColor: color }]}>
                {item.fitem_sell_price_with_marking}
              </Text>
              <Icon name="chevron-right" color={GRAY5} container={styles.chevron} />
            </>
          }
          onPress={() => open(item)}
        />
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  price: { overflow: 'hidden', paddingHorizontal: SPACE.s, paddingVertical: SPACE.xs, borderRadius: 10 },
  chevron: { width: 24 },
});
