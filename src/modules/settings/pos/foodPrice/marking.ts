import type { FoodMarkedItem, FoodMarkingService, Marking, MarkingKind } from '@/actions/ServiceFacade';

type StoredMarking = Omit<Marking, 'marking_price'> & { marking_price: string | null };

/** A markup or markdown while it is being edited. */
export type MarkingDraft = { isLower: boolean; kind: MarkingKind; amount: number | string };

export const NO_MARKING: MarkingDraft = { isLower: false, kind: 1, amount: 0 };

/** The sign is in `marking_type`, but older records have it in the percentage too. */
const unsigned = (percentage: string | null | undefined) => String(percentage ?? '0').replace('-', '');

export const readMarking = (marking: StoredMarking): MarkingDraft => {
  const kind = marking.marking_amount_type || 1;
  return {
    isLower: Number(marking.marking_type) !== 1,
    kind: Number(kind) as MarkingKind,
    amount: Number(kind) === 1 ? Number(marking.marking_price) : unsigned(marking.marking_percentage),
  };
};

export const presetOf = (service: FoodMarkingService): Marking => ({
  marking_type: service.preset_marking_type,
  marking_amount_type: service.preset_marking_amount_type,
  marking_percentage: service.preset_marking_percentage,
  marking_price: String(service.preset_marking_price ?? 0),
});

/** The request body. The amount type that was not chosen keeps its stored value. */
export const markingBody = ({ isLower, kind, amount }: MarkingDraft, stored: StoredMarking): Marking => ({
  marking_type: isLower ? 2 : 1,
  marking_amount_type: kind,
  marking_percentage: kind === 1 ? unsigned(stored.marking_percentage) : String(amount),
  marking_price: kind === 1 ? String(amount) : (stored.marking_price ?? '0'),
});

/** The same for a delivery service's preset, whose percentage keeps its sign. */
export function presetBody(draft: MarkingDraft, service: FoodMarkingService) {
  const marking = markingBody(draft, presetOf(service));
  return {
    ojek_online_food_id: service.ojek_online_food_id,
    preset_marking_type: marking.marking_type,
    preset_marking_amount_type: marking.marking_amount_type,
    preset_marking_percentage:
      draft.kind === 1 ? service.preset_marking_percentage : marking.marking_percentage,
    preset_marking_price: marking.marking_price,
  };
}

export const changedItem = ({ id, item_id, product_id }: FoodMarkedItem) => ({
  ojek_online_marking_price_item_id: id,
  id: item_id,
  is_product_combo: (product_id ? 0 : 1) as 0 | 1,
});
