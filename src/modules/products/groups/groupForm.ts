import { useState } from 'react';
import {
  ADD_GROUP_PRODUCT_ACTION,
  GET_GROUP_DETAIL_PRODUCT_ACTION,
  GET_GROUP_PRODUCTS_ACTION,
  SORT_GROUP_PRODUCTS_ACTION,
  UPDATE_GROUP_PRODUCT_ACTION,
  type GroupPhoto,
  type ProductGroupDetail,
  type ProductGroupNode,
} from '@/actions/ServiceFacade';
import { isSamePlace, moveTreeEntry, saveLatest, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readAll } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { loading, toast } from '@/state/overlays';
import type { Flag, Id } from '@/state/records';
import { isOn, toFlag } from '@/utils/values';

export type GroupValues = {
  name: string;
  category: { id: Id; value: string } | null;
  photo: GroupPhoto | null;
  disabled: Flag;
  pos_hidden: Flag;
  ol_sub_hidden: Flag;
  /** Null for a top-level group. */
  parent: Id | null;
};

export const groupValues = (
  group: Partial<ProductGroupDetail> = {},
  parent: Id | null = null,
): GroupValues => ({
  name: group.name ?? '',
  category: group.category_id ? { id: group.category_id, value: group.category_name ?? '' } : null,
  photo: group.photo || group.photo_md ? { ...group, file_name: group.photo } : null,
  disabled: toFlag(group.disabled),
  pos_hidden: toFlag(group.pos_hidden),
  ol_sub_hidden: toFlag(group.ol_sub_hidden),
  parent,
});

const bodyOf = (values: GroupValues) => ({
  name: values.name,
  category_id: values.category?.id,
  photo: values.photo?.file_name || undefined,
  pos_hidden: isOn(values.pos_hidden),
  ol_sub_hidden: isOn(values.ol_sub_hidden),
  disabled: isOn(values.disabled),
});

const NO_GROUPS = { status: true, data: [] };

type Known = { id: Id; parent: Id | null };

/** Changing the parent takes a second request, which appends the group to the new parent. */
export function useGroupSave(draft: Draft<GroupValues>, reload?: () => void, known?: Known) {
  // A retry after a failed move must not create the group again.
  const [createdId, setCreatedId] = useState<Id>();
  const { parent } = draft.values;
  const isMoved = createdId !== undefined || !isSamePlace(parent, known?.parent);

  /** What the requests carry beside the user's changes. */
  async function readAgain() {
    const inStore = pinStore();
    const groups = isMoved ? await readAll(GET_GROUP_PRODUCTS_ACTION({ per_page: 999 })) : NO_GROUPS;
    const group = known ? await inStore(() => GET_GROUP_DETAIL_PRODUCT_ACTION(known.id)) : undefined;
    const values = group?.status ? draft.over(groupValues(group.data, known?.parent)) : draft.values;
    return { status: groups.status && group?.status !== false, data: { groups: groups.data, values } };
  }

  async function send({ groups, values }: { groups: readonly ProductGroupNode[]; values: GroupValues }) {
    const inStore = pinStore();

    async function move(id: Id) {
      const sorted_ids = moveTreeEntry(groups, id, parent);
      const moved = await inStore(() => SORT_GROUP_PRODUCTS_ACTION({ sorted_ids }, { per_page: 100 }));
      // The form stays open, but the list has changed.
      if (!moved.status) reload?.();
      return { status: moved.status };
    }

    async function update(id: Id) {
      const { status } = await UPDATE_GROUP_PRODUCT_ACTION(bodyOf(values), id, isMoved);
      return status && isMoved ? move(id) : { status };
    }

    async function create() {
      const body = { ...bodyOf(values), ...(parent !== null && { parent_id: parent }) };
      const { status, data } = await ADD_GROUP_PRODUCT_ACTION(body, isMoved);
      if (!status || !isMoved) return { status };
      if (data) {
        setCreatedId(data.id);
        return move(data.id);
      }
      // Without the new id there is no order to send; `parent_id` has placed the group.
      loading.hide();
      toast.success(language.successfully_added);
      return { status };
    }

    const id = known?.id ?? createdId;
    return id === undefined ? create() : update(id);
  }

  return () => saveLatest(readAgain, send);
}
