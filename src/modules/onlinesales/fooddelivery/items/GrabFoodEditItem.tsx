import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import {
  EditIcon,
  Chips,
  DeleteRecord,
  FormScreen,
  Icon,
  Input,
  Row,
  Section,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { ProductCard } from './ProductCard';
import { useEditedItem } from './useEditedItem';

export function GrabFoodEditItem() {
  const params = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_EDIT_ITEM_SCREEN');
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const isLocked = !useCanEditFoodDelivery();
  const item = useEditedItem(params);
  const { product, addOns } = item;
  const { modMarketplace, modPOS, partnerMenu } = language;

  const openPrice = () =>
    navigate('GRAB_FOOD_PRICE_SCREEN', {
      title: partnerMenu.price,
      params: { menu: { ...item.price, ...product } },
      returnData: item.setPrice,
    });

  const openAddOns = () =>
    navigate('GRAB_FOOD_ADD_ON_ITEM_SCREEN', {
      title: `${modMarketplace.addOnForItem} ${product.name}`,
      grabFoodStore: params.grabFoodStore,
      assignedAddOn: addOns as GrabFoodAddOnItemRecord[],
      returnData: item.setAddOns,
      filterOriginAddon: item.setGroups,
    });

  return (
    <FormScreen isLocked={isLocked} onSave={item.save}>
      <ProductCard
        photo={product.photo_md}
        name={product.name}
        facts={[
          { label: language.category, value: params.category?.name },
          { label: modPOS.normalPrice, value: product.foriginal_price },
        ]}
      />
      <Row
        title={modMarketplace.grabPrice}
        onPress={isLocked ? undefined : openPrice}
        right={<Icon name="chevron-right" size={20} container={styles.arrow} />}
        style={styles.row}
      >
        <Text style={TextStyles.semiBoldGreen}>{item.priceText}</Text>
      </Row>
      <Input multiline title={partnerMenu.description} disabled={isLocked} {...item.description} />
      <Section
        title={language.addOn}
        action={!isLocked && <EditIcon label="modMarketplace.selectAddOn" onPress={openAddOns} />}
      >
        <View style={styles.addOns}>
          {addOns.length > 0 ? (
            <Chips chosen={addOns.map(({ id, name }) => ({ id, value: name }))} />
          ) : (
            <Text style={TextStyles.regular14GreyDark}>{partnerMenu.noAddOns}</Text>
          )}
        </View>
      </Section>
      {!isLocked && <DeleteRecord question={partnerMenu.deleteItem} onDelete={item.remove} />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 20 },
  row: { marginBottom: 0 },
  addOns: { paddingBottom: SPACE.s },
});
