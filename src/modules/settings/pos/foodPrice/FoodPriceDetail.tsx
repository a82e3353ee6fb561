import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_FOOD_MARKING_PRODUCT,
  EDIT_FOOD_MARKING_PRODUCT,
  GET_FOOD_MARKED_PRODUCT,
  type ChangedMarking,
  type FoodMarkedItem,
} from '@/actions/ServiceFacade';
import { DeleteButton, FormScreen, ImageFallback, useDraft, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow, type Prepared } from '@/services/factories';
import { update } from '@/services/update';
import { SPACE, TextStyles } from '@/theme';
import { partnerBranding } from './branding';
import { changedItem, markingBody, readMarking } from './marking';
import { MarkingFields } from './MarkingFields';
import { ModalFoodDelete } from './ModalFoodDelete';
import { useFoodPriceParams } from './route';

export function FoodPriceDetail() {
  const { data: item } = useFoodPriceParams('FOOD_PRICE_DETAIL_SCREEN');
  const stack = useStack('POS_NAVIGATOR');
  const draft = useDraft(readMarking(item));
  const [isAsking, setAsking] = useState(false);
  const { foodPrice, modPOS, modGlobal } = language;
  const { logo, color, backgroundColor } = partnerBranding(item.ojek_online_food_id);

  const done = () => `${item.item_name} ${modPOS.successUpdateOnly}`;
  const savePrice = update(
    (body: Prepared<ChangedMarking>) => EDIT_FOOD_MARKING_PRODUCT(body, undefined, { done }),
    {
      read: ({ id, ojek_online_food_id }: FoodMarkedItem) =>
        readRow(GET_FOOD_MARKED_PRODUCT, id, { ojek_online_food_id }),
      values: readMarking,
      choices: [['isLower', 'kind', 'amount']],
      body: (marking, stored) => ({ ...markingBody(marking, stored), items: [changedItem(stored)] }),
    },
  );

  async function remove() {
    const { status } = await DELETE_FOOD_MARKING_PRODUCT(
      { ojek_online_marking_price_item_id: [item.id] },
      undefined,
      { done: () => `${item.item_name} ${foodPrice.removed.join(item.ojek_online_food_name)}` },
    );
    if (status) stack.goBack();
  }

  return (
    <FormScreen onSave={() => savePrice(draft, item)}>
      <View style={[styles.card, { backgroundColor }]}>
        <View style={styles.line}>
          <ImageFallback uri={item.item_photo_md} style={styles.photo} />
          <Text numberOfLines={2} style={[TextStyles.bold1, styles.grows]}>
            {item.item_name}
          </Text>
        </View>
        <View style={styles.line}>
          <View style={styles.grows}>
            <Text style={TextStyles.regularSmallGreyDark}>{modPOS.normalPrice}</Text>
            <Text style={TextStyles.bold1}>{item.fitem_sell_price}</Text>
          </View>
          <View style={styles.grows}>
            <Text style={TextStyles.regularSmallGreyDark}>
              {modGlobal.price} ({item.ojek_online_food_name})
            </Text>
            <View style={styles.price}>
              <Image source={logo} contentFit="contain" style={styles.logo} />
              <Text style={[TextStyles.bold1, { color }]}>{item.fitem_sell_price_with_marking}</Text>
            </View>
          </View>
        </View>
      </View>
      <MarkingFields value={draft.values} onChange={draft.set} />
      <DeleteButton title={modGlobal.delete} onPress={() => setAsking(true)} />
      <ModalFoodDelete
        service={item.ojek_online_food_name}
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        handleDeleteProduct={() => void remove()}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.l, padding: SPACE.l, borderRadius: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  photo: { width: 40, height: 40, borderRadius: 8 },
  grows: { flex: 1, gap: 2 },
  price: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  logo: { width: 18, height: 18 },
});
