import { useState } from 'react';
import {
  ADD_GROUP_PRODUCT_ACTION,
  GET_GROUP_DETAIL_PRODUCT_ACTION,
  GET_GROUP_PRODUCTS_ACTION,
  SORT_GROUP_PRODUCTS_ACTION,
  UPDATE_GROUP_PRODUCT_ACTION,
  type GroupBody,
  type GroupPhoto,
  type ProductGroupDetail,
} from '@/actions/ServiceFacade';
import { isSamePlace, moveEntry, type Draft, type Sorting } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Prepared } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { update } from '@/services/update';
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

const bodyOf = (values: GroupValues): GroupBody => ({
  name: values.name,
  category_id: values.category?.id,
  photo: values.photo?.file_name || undefined,
  pos_hidden: isOn(values.pos_hidden),
  ol_sub_hidden: isOn(values.ol_sub_hidden),
  disabled: isOn(values.disabled),
});

type Known = { id: Id; parent: Id | null };

const ALL = { per_page: 999 };

/** Changing the parent takes a second request, which appends the group to the new parent. */
export function useGroupSave(draft: Draft<GroupValues>, known?: Known) {
  // A retry after a failed move must not create the group again.
  const [createdId, setCreatedId] = useState<Id>();
  const { parent } = draft.values;
  const isMoved = createdId !== undefined || !isSamePlace(parent, known?.parent);

  const saveGroup = update(
    (body: Prepared<GroupBody>, id) => UPDATE_GROUP_PRODUCT_ACTION(body, id, isMoved),
    {
      read: (id: Id) => GET_GROUP_DETAIL_PRODUCT_ACTION(id),
      values: (group) => groupValues(group),
      body: bodyOf,
    },
  );
  const move = (id: Id) =>
    moveEntry(
      (body: Prepared<Sorting>) => SORT_GROUP_PRODUCTS_ACTION(body, { per_page: 100 }),
      () => GET_GROUP_PRODUCTS_ACTION(ALL),
      (sorted_ids) => ({ sorted_ids }),
      { id, parent },
    );

  async function create() {
    const inStore = pinStore();
    const body = { ...bodyOf(draft.values), ...(parent !== null && { parent_id: parent }) };
    const created = await ADD_GROUP_PRODUCT_ACTION(body, isMoved);
    const id = created.data?.id;
    if (!created.status || !isMoved) return created;
    if (id !== undefined) {
      setCreatedId(id);
      return inStore(() => move(id));
    }
    // Without the new id there is no order to send; `parent_id` has placed the group.
    loading.hide();
    toast.success(language.successfully_added);
    return created;
  }

  async function change(id: Id) {
    const inStore = pinStore();
    const changed = await saveGroup(draft, id);
    return changed.status && isMoved ? inStore(() => move(id)) : changed;
  }

  const id = known?.id ?? createdId;
  return () => (id === undefined ? create() : change(id));
}
