import { byBodyStatus, readList, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

/** 1 raises the price, 2 lowers it. */
type MarkingType = 1 | 2;
/** 1 is an amount, 2 a percentage, 3 a percentage set by the service, which the app preserves. */
export type MarkingKind = 1 | 2 | 3;

export type FoodMarkingService = {
  ojek_online_food_id: Id;
  ojek_online_food_name: string;
  is_active_marking_item: Flag;
  total_item: number;
  /** The `preset_` fields are the defaults for newly added products. */
  preset_marking_type: MarkingType;
  preset_marking_amount_type: MarkingKind;
  preset_marking_percentage: string;
  preset_marking_price: number | string | null;
};

/** A product or packet with its own price at a delivery service. */
export type FoodMarkedItem = {
  id: Id;
  item_id: Id;
  /** Empty for a packet. */
  product_id?: Id | null;
  item_name: string;
  item_photo_md?: string | null;
  fitem_sell_price: string;
  fitem_sell_price_with_marking: string;
  ojek_online_food_id: Id;
  ojek_online_food_name: string;
  marking_type: MarkingType;
  marking_amount_type: MarkingKind;
  marking_price: string | null;
  marking_percentage: string;
};

/** A product, or a packet, which has no `product_id`. */
export type FoodMarkingCandidate = {
  id: Id;
  product_id?: Id | null;
  name: string;
  photo_md?: string | null;
  fsell_price: string;
};

export type Marking = {
  marking_type: MarkingType;
  marking_amount_type: MarkingKind;
  marking_percentage: string;
  marking_price: string;
};
type Preset = { [Field in keyof Marking as `preset_${Field}`]: Marking[Field] };
type ChosenItem = { id: Id; is_product_combo: 0 | 1 };
type ChangedItem = ChosenItem & { ojek_online_marking_price_item_id: Id };

export const GET_FOOD_MARKING_ACTION = readList<FoodMarkingService>('FOOD_MARKING');
export const EDIT_FOOD_MARKING_PRODUCT_MASTER = write<
  FoodMarkingService | null,
  { ojek_online_food_id: Id } & (Preset | { is_active_marking_item: 0 | 1 })
>('PUT', 'FOOD_MARKING');

export const GET_FOOD_MARKED_PRODUCT = readList<FoodMarkedItem>('FOOD_MARKING_PRODUCT');
export const GET_FOOD_MARKING_PRODUCT = readList<FoodMarkingCandidate>('FOOD_MARKING_PRODUCT/product');
export const GET_FOOD_MARKING_PRODUCT_COMBO = readList<FoodMarkingCandidate>(
  'FOOD_MARKING_PRODUCT/productcombo',
);
export const ADD_FOOD_MARKING_PRODUCT = write<
  unknown,
  Omit<Marking, 'marking_price'> & {
    ojek_online_food_id: Id;
    marking_price: number | string;
    items: ChosenItem[];
  }
>('POST', 'FOOD_MARKING_PRODUCT', { done: 'modGlobal.success' });
/** All items get the same marking. */
export type ChangedMarking = Marking & { items: ChangedItem[] };

export const EDIT_FOOD_MARKING_PRODUCT = write<unknown, ChangedMarking>(
  'PUT',
  'FOOD_MARKING_PRODUCT/bulkupdated',
  { onlyChanges: true },
);
export const DELETE_FOOD_MARKING_PRODUCT = write<unknown, { ojek_online_marking_price_item_id: Id[] }>(
  'DELETE',
  'FOOD_MARKING_PRODUCT/bulkdeleted',
  { judge: byBodyStatus },
);
/** Copies products and their prices from one delivery service to another. */
export const COPY_FOOD_MARKING_PRODUCT = write<
  unknown,
  { from_ojek_online_food_id: Id; to_ojek_online_food_id: Id }
>('POST', 'FOOD_MARKING_PRODUCT/copyproduct', { done: 'modGlobal.success', isLong: true });
