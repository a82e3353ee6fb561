import { useState } from 'react';
import {
  DELETE_GRAB_FOOD_ADD_ON_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
} from '@/actions/ServiceFacade';
import { IMG_NO_ADDON } from '@/assets/empty';
import {
  ButtonsWait,
  Foot,
  MainButton,
  Modal,
  ModalConfirmDelete,
  Page,
  EmptyOrError,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { AddItemsForm } from './AddItemsForm';
import { GroupCard } from './GroupCard';
import { GroupForm } from './GroupForm';
import { ItemForm } from './ItemForm';
import { useAddOnGroups } from './useAddOnGroups';

type Group = GrabFoodAddOnGroupRecord;
type Open =
  | { form: 'group'; group?: Group }
  | { form: 'items'; group: Group }
  | { form: 'item'; item: GrabFoodAddOnItemRecord };

export function GrabFoodAddOn() {
  const { grabFoodStore } = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_ADD_ON_SCREEN');
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const mayChange = useCanEditFoodDelivery();
  const record = useAddOnGroups();
  const groups = record.data ?? [];
  const [open, setOpen] = useState<Open>();
  const [leaving, setLeaving] = useState<Group>();
  const { modGlobal, modMarketplace, partnerListing } = language;

  const actionsOf = (group: Group) => [
    { title: modMarketplace.editAddGroup, onPress: () => setOpen({ form: 'group', group }) },
    {
      title: modGlobal.changeOrder,
      onPress: () => navigate('GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN', { title: modGlobal.changeOrder }),
    },
    { title: language.delete, onPress: () => setLeaving(group) },
  ];

  const form = { store_grabfood_id: grabFoodStore.id, onClose: () => setOpen(undefined) };
  return (
    <Page
      record={record}
      foot={
        mayChange && (
          <ButtonsWait value={false}>
            <Foot>
              <MainButton
                title={partnerListing.newGroup}
                onPress={() => setOpen({ form: 'group' })}
                containerStyle={{ flex: 1, height: 44 }}
              />
            </Foot>
          </ButtonsWait>
        )
      }
    >
      {groups.length === 0 && <EmptyOrError text={modMarketplace.uhNoAddon} picture={IMG_NO_ADDON} />}
      {groups.map((group) => (
        <GroupCard
          key={group.id}
          group={group}
          {...(mayChange && {
            actions: actionsOf(group),
            onAdd: () => setOpen({ form: 'items', group }),
            onItem: (item) => setOpen({ form: 'item', item }),
          })}
        />
      ))}
      <Modal place="bottom" isVisible={open !== undefined} onClose={form.onClose} backdropOpacity={0.4}>
        {open?.form === 'group' && <GroupForm group={open.group} {...form} />}
        {open?.form === 'items' && (
          <AddItemsForm groups={groups} group={open.group} reload={record.reload} {...form} />
        )}
        {open?.form === 'item' && <ItemForm item={open.item} {...form} />}
      </Modal>
      <ModalConfirmDelete
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        delay={450}
        onConfirm={() => leaving && void DELETE_GRAB_FOOD_ADD_ON_ACTION(leaving.id)}
        text={partnerListing.deleteGroup}
      />
    </Page>
  );
}
