import { useState } from 'react';
import {
  ADD_GROUP_PRODUCT_ACTION,
  SORT_GROUP_PRODUCTS_ACTION,
  UPDATE_GROUP_PRODUCT_ACTION,
  type GroupPhoto,
  type ProductGroupDetail,
  type ProductGroupNode,
} from '@/actions/ServiceFacade';
import { isSamePlace, moveTreeEntry } from '@/components/SharedComponents';
import { pinStore } from '@/services/storeScope';
import type { Flag, Id } from '@/state/records';
import { isOn } from '@/utils/values';

export type GroupValues = {
  name: string;
  category: { id: Id; value: string } | null;
  photo: GroupPhoto | null;
  disabled: Flag;
  pos_hidden: Flag;
  ol_sub_hidden: Flag;
  /** The group above; null on top. */
  parent: Id | null;
};

const flag = (stored: unknown): Flag => (isOn(stored) ? 1 : 0);

/** A group as its form holds it; without one, what a new group starts with. */
export const groupValues = (
  group: Partial<ProductGroupDetail> = {},
  parent: Id | null = null,
): GroupValues => ({
  name: group.name ?? '',
  category: group.category_id ? { id: group.category_id, value: group.category_name ?? '' } : null,
  photo: group.photo || group.photo_md ? { ...group, file_name: group.photo } : null,
  disabled: flag(group.disabled),
  pos_hidden: flag(group.pos_hidden),
  ol_sub_hidden: flag(group.ol_sub_hidden),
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

type Known = { id: Id; parent: Id | null };

/** Stores a group; one that changes its place comes last in the new one, which takes a second request. */
export function useGroupSave(groups: readonly ProductGroupNode[], reload?: () => void, known?: Known) {
  // A new group that was stored, though not at its place, must not be made a second time.
  const [made, setMade] = useState<Id>();
  return async function save(values: GroupValues) {
    const inStore = pinStore();
    const { parent } = values;
    const id = known?.id ?? made;
    const isMoved = made !== undefined || !isSamePlace(parent, known?.parent);
    const stored =
      id === undefined
        ? await ADD_GROUP_PRODUCT_ACTION(
            { ...bodyOf(values), ...(parent !== null && { parent_id: parent }) },
            isMoved,
          )
        : await UPDATE_GROUP_PRODUCT_ACTION(bodyOf(values), id, isMoved);
    if (!stored.status || !isMoved) return stored;
    if (!known) setMade(stored.data.id);
    const placed = await inStore(() =>
      SORT_GROUP_PRODUCTS_ACTION(
        { sorted_ids: moveTreeEntry(groups, stored.data.id, parent) },
        { per_page: 100 },
      ),
    );
    // The form stays open, and the list has changed all the same.
    if (!placed.status) reload?.();
    return placed;
  };
}
