import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodShortItem } from '@/actions/ServiceFacade';
import { Icon, PlusButton, Row, StatusBadge, SwitchBar } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK, RED, TextStyles } from '@/theme';
import { isOn, sameId } from '@/utils';
import { itemStock } from './itemStock';

type Props = {
  isWholeOrder: boolean;
  items: GrabFoodShortItem[];
  onChange: (change: { isWholeOrder?: boolean; items?: GrabFoodShortItem[] }) => void;
};

export function ScopeField({ isWholeOrder, items, onChange }: Props) {
  const { modGlobal, partnerListing } = language;
  const choose = () =>
    NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
      screen: 'GRAB_FOOD_SELECT_ITEM_SCREEN',
      params: {
        title: partnerListing.chooseItems,
        disc_scope_items: items,
        onSet: (chosen) => onChange({ items: chosen }),
      },
    });
  return (
    <>
      <SwitchBar
        bars={[modGlobal.totalOrder, partnerListing.chosenItems]}
        index={isWholeOrder ? 0 : 1}
        onChange={(index, byUser) => byUser && onChange({ isWholeOrder: index === 0 })}
      />
      {!isWholeOrder && (
        <View>
          {items.map((item) => (
            <ItemRow
              key={item.id}
              item={item}
              onRemove={() => onChange({ items: items.filter(({ id }) => !sameId(id, item.id)) })}
            />
          ))}
          <PlusButton title={partnerListing.chooseItems} onPress={choose} />
        </View>
      )}
    </>
  );
}

function ItemRow({ item, onRemove }: { item: GrabFoodShortItem; onRemove: () => void }) {
  const stock = itemStock(item);
  return (
    <Row
      title={item.alias_name}
      subtitle={item.falias_price}
      image={item.detail?.default_photo ?? null}
      aside={<Icon name="x" color={GRAY_DARK} label="delete" onPress={onRemove} />}
    >
      <View style={styles.stock}>
        {isOn(item.is_available ?? 1) ? (
          <Text style={[TextStyles.regularSmall, { color: stock.color }]}>{stock.text}</Text>
        ) : (
          <StatusBadge text={language.modGlobal.notAvail} color={RED} />
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ stock: { flexDirection: 'row' } });
