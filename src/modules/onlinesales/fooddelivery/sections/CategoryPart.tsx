import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodCategoryRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';
import { DragHandle, Icon, Row, SortableList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY5, SPACE, TextStyles } from '@/theme';
import { ItemMark, NoItems, PriceAndStock } from '../shared/ItemFacts';
import { MenuHead } from '../shared/MenuHead';

type Props = {
  category: GrabFoodCategoryRecord;
  onEdit: () => void;
  onAdd: () => void;
  onItem: (item: GrabFoodItemRecord) => void;
  /** Called after a drop with the items' previous indexes in their new order. */
  onMove: (places: number[]) => void;
};

/** A category whose items can be dragged after a long press. */
export const CategoryPart = ({ category, onEdit, onAdd, onItem, onMove }: Props) => (
  <View>
    <MenuHead
      title={`${category.name} (${category.menus.length})`}
      actions={[{ title: language.modMarketplace.editCat, onPress: onEdit }]}
      onAdd={onAdd}
      addLabel="partnerMenu.addItems"
    />
    {category.menus.length === 0 && <NoItems text={language.modMarketplace.noItems} />}
    <SortableList
      nested
      data={category.menus}
      onChangeOrder={onMove}
      renderItem={({ item }) => (
        <Row
          isSortable
          image={item.detail?.default_photo ?? null}
          left={<DragHandle />}
          onPress={() => onItem(item)}
          right={<Icon name="chevron-right" color={GRAY5} container={styles.chevron} />}
        >
          <View style={styles.facts}>
            <Text numberOfLines={2} style={TextStyles.semiBold}>
              {item.detail?.name ?? item.alias_name}
            </Text>
            <Text style={TextStyles.regularSmallGreyDark}>{item.fcommission_amount}</Text>
          </View>
          <View style={styles.facts}>
            <PriceAndStock item={item} />
            <ItemMark item={item} />
          </View>
        </Row>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACE.s,
    rowGap: SPACE.xs,
  },
  chevron: { width: 20 },
});
