import { Text } from 'react-native';
import { GET_GRAB_FOOD_MIN_MENUS_ACTION, type GrabFoodShortItem } from '@/actions/ServiceFacade';
import {
  Foot,
  ListScreen,
  MainButton,
  PickRow,
  usePagedList,
  useParams,
  usePicks,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { itemStock } from './itemStock';

/** Maximum number of items in a campaign. */
const MAX_ITEMS = 20;

export function GrabFoodSelectItem() {
  const { disc_scope_items, onSet } = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_SELECT_ITEM_SCREEN');
  const { goBack } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const list = usePagedList(GET_GRAB_FOOD_MIN_MENUS_ACTION, { query: { per_page: 20 } });
  const picks = usePicks<GrabFoodShortItem>(MAX_ITEMS, ({ id }) => id, disc_scope_items);
  const { apply, notFound } = language.modGlobal;
  const count = picks.picked.length;

  function finish() {
    onSet(picks.picked);
    goBack();
  }

  return (
    <ListScreen
      search
      list={list}
      empty={notFound}
      extraData={picks.picked}
      foot={
        <Foot>
          <MainButton
            title={count ? `${apply} (${count})` : apply}
            disabled={count === 0}
            onPress={finish}
            containerStyle={{ flex: 1, height: 44 }}
          />
        </Foot>
      }
    >
      {(item) => {
        const stock = itemStock(item);
        return (
          <PickRow title={item.alias_name} image={item.detail?.default_photo ?? null} pick={picks.of(item)}>
            <Text numberOfLines={1} style={TextStyles.regularSmall}>
              {item.falias_price} • <Text style={{ color: stock.color }}>{stock.text}</Text>
            </Text>
          </PickRow>
        );
      }}
    </ListScreen>
  );
}
