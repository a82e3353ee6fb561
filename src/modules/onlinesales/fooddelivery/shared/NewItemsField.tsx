import { Text, View } from 'react-native';
import { GET_GRAB_FOOD_PRODUCT_ACTION, type GrabFoodProduct } from '@/actions/ServiceFacade';
import { FindField, Icon, isMeantForList, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { toMoney } from '@/utils';
import { byName } from './byName';
import type { NewItem, NewItems } from './useNewItems';

type Props = {
  sectionId: Id;
  newItems: NewItems;
  onPick: (product: GrabFoodProduct) => void;
  onOpen: (item: NewItem) => void;
  /** Suggests products before anything is typed. */
  isEager?: boolean;
};

export function NewItemsField({ sectionId, newItems, onPick, onOpen, isEager = false }: Props) {
  const currency = useSelectedStore().currency_id;
  const { partnerMenu } = language;
  const { items } = newItems;
  return (
    <>
      <FindField
        alwaysShowSuggestions={isEager}
        title={partnerMenu.product}
        placeholder={language.headings.findProduct}
        noSuggestions={partnerMenu.noProducts}
        read={GET_GRAB_FOOD_PRODUCT_ACTION}
        query={{ per_page: '15', page: '1', section_id: sectionId }}
        searchBy={byName}
        debounceMs={350}
        textOf={({ name }) => name}
        onPick={(product) => product && onPick(product)}
      />
      {items.length > 0 && (
        <Text role="heading" style={TextStyles.semiBold}>
          {`${partnerMenu.chosenItems} (${items.length})`}
        </Text>
      )}
      <View>
        {items.map((item) => (
          <Row
            key={`${item.product.type} ${item.product.id}`}
            title={item.product.name}
            subtitle={toMoney(item.entry.alias_price, 2, currency)}
            image={item.product.photo_md ?? null}
            onPress={() => onOpen(item)}
            aside={
              <Icon
                name="x"
                label="delete"
                onPress={() => isMeantForList() || newItems.remove(item.product)}
              />
            }
          />
        ))}
      </View>
    </>
  );
}
