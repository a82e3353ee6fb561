import { useState } from 'react';
import {
  ADD_FOOD_MARKING_PRODUCT,
  GET_FOOD_MARKING_PRODUCT,
  GET_FOOD_MARKING_PRODUCT_COMBO,
  type FoodMarkingCandidate,
} from '@/actions/ServiceFacade';
import {
  FormButtons,
  useSingleFlight,
  usePagedList,
  useBulkPicks,
  useStack,
  useUnsaved,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { ChooseItems, MAX_ITEMS } from './ChooseItems';
import { ALL_GROUPS, GroupChips, PACKETS } from './GroupChips';
import { useFoodPriceParams } from './route';

const idOf = ({ product_id, id }: FoodMarkingCandidate) => product_id ?? id;

/** Adds delivery prices for products or packets, starting from the delivery service's preset. */
export function FoodPriceAdd() {
  const { targetMarker: service } = useFoodPriceParams('FOOD_PRICE_ADD_SCREEN');
  const { ojek_online_food_id } = service;
  const stack = useStack('POS_NAVIGATOR');
  const [group, setGroup] = useState(ALL_GROUPS);
  const hasPackets = group === PACKETS;
  const list = usePagedList(hasPackets ? GET_FOOD_MARKING_PRODUCT_COMBO : GET_FOOD_MARKING_PRODUCT, {
    query: {
      sort_column: 'name',
      sort_type: 'asc',
      per_page: 1000,
      search: '',
      ojek_online_food_id,
      ...(hasPackets && { isPaket: '1' }),
      ...(group !== ALL_GROUPS && !hasPackets && { search_column: 'product_group_id', search_text: group }),
    },
  });
  const picks = useBulkPicks(list, MAX_ITEMS, idOf);
  const { modGlobal } = language;

  function choose(next: string) {
    if ((next === PACKETS) !== hasPackets) picks.setPicked([]);
    setGroup(next);
  }

  const [add, isAdding] = useSingleFlight(async () => {
    const result = await ADD_FOOD_MARKING_PRODUCT({
      ojek_online_food_id,
      marking_type: service.preset_marking_type,
      marking_amount_type: service.preset_marking_amount_type,
      marking_percentage: service.preset_marking_percentage,
      marking_price: service.preset_marking_price ?? 0,
      items: picks.picked.map((item) => ({ id: idOf(item), is_product_combo: item.product_id ? 0 : 1 })),
    });
    picks.settle(result);
    if (result.status) stack.goBack();
  });

  const count = picks.picked.length;
  useUnsaved(count > 0);
  return (
    <ChooseItems
      list={list}
      picks={picks}
      title={hasPackets ? language.chooseCombo : modGlobal.chooseProduct}
      textOf={({ name, fsell_price, photo_md }) => ({ title: name, subtitle: fsell_price, image: photo_md })}
      top={<GroupChips chosen={group} onChoose={choose} />}
    >
      <FormButtons
        onCancel={() => stack.goBack()}
        saveTitle={count ? `${modGlobal.add} (${count})` : modGlobal.add}
        canSave={count > 0 && !isAdding}
        onSave={() => void add()}
      />
    </ChooseItems>
  );
}
