import { GET_GRAB_FOOD_MENU_ACTION } from '@/actions/ServiceFacade';
import { useParams, useRecord, useStack } from '@/components/SharedComponents';
import { sameId } from '@/utils';

/** The section being edited; the screen closes with the last one. */
export function useSection() {
  const { grabFoodStore, activeGroupMenu } = useParams(
    'FOOD_DELIVERY_NAVIGATOR',
    'GRAB_FOOD_EDIT_MENU_SCREEN',
  );
  const { goBack } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const record = useRecord(async () => {
    const result = await GET_GRAB_FOOD_MENU_ACTION();
    if (result.status && !result.data.group_menu?.length) goBack();
    return result;
  });
  const store = record.data ?? grabFoodStore;
  const sections = store.group_menu ?? [];
  const section = sections.find(({ id }) => sameId(id, activeGroupMenu.id)) ?? sections[0] ?? activeGroupMenu;
  return { store, section, record };
}
