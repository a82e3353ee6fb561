import { StyleSheet, Text, View } from 'react-native';
import type {
  GrabFoodCategoryRecord,
  GrabFoodItemRecord,
  GrabFoodSectionRecord,
} from '@/actions/ServiceFacade';
import { Row, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { copyArray, isOn } from '@/utils';
import { ItemMark, PriceAndStock } from '../shared/ItemFacts';
import { useListing } from '../shared/listing';
import { addOnsOf, categoryRef, offeredAddOns } from '../shared/menuItems';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';

type Switched = { category: GrabFoodCategoryRecord; onSwitch: (isOn: boolean) => void };

export function CategoryHead({ category, onSwitch }: Switched) {
  const mayChange = useCanEditFoodDelivery();
  return (
    <View style={styles.head}>
      <Text role="heading" numberOfLines={2} style={[TextStyles.bold1, styles.name]}>
        {category.name}
      </Text>
      <SwitchLabel
        aria-label={category.name}
        value={isOn(category.is_available)}
        disabled={!mayChange}
        onSwitch={onSwitch}
      />
    </View>
  );
}

type ItemProps = Switched & { item: GrabFoodItemRecord; section: GrabFoodSectionRecord };

export function ItemRow({ item, category, section, onSwitch }: ItemProps) {
  const { store, reload } = useListing();
  const mayChange = useCanEditFoodDelivery();
  const name = item.detail?.name ?? item.alias_name;
  const chooseAddOns = () =>
    NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
      screen: 'GRAB_FOOD_ADD_ON_ITEM_SCREEN',
      params: {
        title: `${language.modMarketplace.addOnForItem} ${name}`,
        grabFoodStore: store,
        linkProduct: item.detail,
        assignedAddOn: offeredAddOns(item),
        originAddons: copyArray(addOnsOf(item)),
        item,
        saveMode: true,
        category: categoryRef(category),
        section,
        returnData: () => void reload(),
      },
    });
  return (
    <View>
      <Row
        title={name}
        image={item.detail?.default_photo ?? null}
        style={styles.item}
        aside={
          <View style={styles.right}>
            <SwitchLabel
              aria-label={name}
              value={isOn(item.is_available)}
              disabled={!mayChange}
              onSwitch={onSwitch}
              style={styles.switch}
            />
            <ItemMark item={item} onPress={chooseAddOns} />
          </View>
        }
      >
        <PriceAndStock item={item} />
      </Row>
      {!isOn(category.is_available) && <View style={styles.veil} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingTop: SPACE.m,
    paddingRight: SPACE.m,
  },
  name: { flex: 1 },
  item: { minHeight: 76, paddingRight: 104 },
  right: { paddingRight: SPACE.s, alignItems: 'flex-end', gap: SPACE.xs },
  switch: { minHeight: 28 },
  veil: {
    position: 'absolute',
    inset: 0,
    bottom: 10,
    borderRadius: 10,
    backgroundColor: GRAY3,
    opacity: 0.5,
    pointerEvents: 'none',
  },
});
