import { useState } from 'react';
import {
  DELETE_FOOD_MARKING_PRODUCT,
  EDIT_FOOD_MARKING_PRODUCT,
  GET_FOOD_MARKED_PRODUCT,
  type FoodMarkedItem,
} from '@/actions/ServiceFacade';
import {
  DeleteButton,
  MainButton,
  usePagedList,
  useBulkPicks,
  useStack,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { ChooseItems, MAX_ITEMS } from './ChooseItems';
import { changedItem, markingBody, NO_MARKING, presetOf } from './marking';
import { ModalFoodChangePrice } from './ModalFoodChangePrice';
import { ModalFoodDelete } from './ModalFoodDelete';
import { useFoodPriceParams } from './route';

/** Bulk-edits or removes the delivery prices of the selected products. */
export function FoodPriceChange() {
  const { targetMarker: service } = useFoodPriceParams('FOOD_PRICE_CHANGE_SCREEN');
  const { ojek_online_food_id, ojek_online_food_name } = service;
  const stack = useStack('POS_NAVIGATOR');
  const [draft, setDraft] = useState(NO_MARKING);
  const [open, setOpen] = useState<'delete' | 'change'>();
  const close = () => setOpen(undefined);
  const list = usePagedList(GET_FOOD_MARKED_PRODUCT, {
    query: { per_page: 1000, ojek_online_food_id, search: '' },
  });
  // A product and a packet may have the same id.
  const picks = useBulkPicks(list, MAX_ITEMS, ({ id }: FoodMarkedItem) => id);
  const { picked } = picks;
  const { foodPrice, modGlobal, modPOS } = language;
  const told = (done: string) => ({ done: () => `${counted(picked.length, 'product')} ${done}` });

  async function change() {
    const body = { ...markingBody(draft, presetOf(service)), items: picked.map(changedItem) };
    const result = await EDIT_FOOD_MARKING_PRODUCT(body, undefined, told(modPOS.successUpdateOnly));
    if (result.status) stack.goBack();
    return result;
  }

  async function remove() {
    const ids = { ojek_online_marking_price_item_id: picked.map(({ id }) => id) };
    const result = await DELETE_FOOD_MARKING_PRODUCT(
      ids,
      undefined,
      told(foodPrice.removed.join(ojek_online_food_name)),
    );
    picks.settle(result);
    if (result.status) stack.goBack();
  }

  const count = picked.length ? ` (${picked.length})` : '';
  return (
    <>
      <ChooseItems
        list={list}
        picks={picks}
        title={modGlobal.chooseProduct}
        textOf={(item) => ({
          title: item.item_name,
          subtitle: item.fitem_sell_price,
          image: item.item_photo_md,
        })}
      >
        <DeleteButton
          title={modGlobal.delete + count}
          disabled={!count}
          onPress={() => setOpen('delete')}
          containerStyle={half}
        />
        <MainButton
          title={modPOS.changePrice + count}
          disabled={!count}
          onPress={() => setOpen('change')}
          containerStyle={half}
        />
      </ChooseItems>
      <ModalFoodDelete
        service={ojek_online_food_name}
        isVisible={open === 'delete'}
        onClose={close}
        handleDeleteProduct={() => void remove()}
      />
      <ModalFoodChangePrice
        isVisible={open === 'change'}
        onClose={close}
        service={ojek_online_food_name}
        value={draft}
        onChange={setDraft}
        onSave={change}
      />
    </>
  );
}

const half = { flex: 1, height: 44 };
