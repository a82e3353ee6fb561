import {
  DELETE_GRAB_FOOD_GROUP_PERIOD_ACTION,
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  POST_GRAB_FOOD_NEW_TIME_ACTION,
  type GrabFoodPeriodRecord,
} from '@/actions/ServiceFacade';
import { EmptyOrError, SheetForm, SkletonView, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { WindowPicker } from '../shared/WindowPicker';
import type { SectionFormProps } from './forms';
import { takenWindows, windowChanges, windowsOf } from './windows';

export function HoursForm({ store, section, onClose }: SectionFormProps) {
  const periods = useRecord<GrabFoodPeriodRecord[]>(GET_GRAB_FOOD_MASTER_PERIOD_ACTION);
  const stored = windowsOf(section);
  const draft = useDraft({ windows: stored });

  async function save() {
    const { added, removed } = windowChanges(stored, draft.over({ windows: stored }).windows);
    const [removals, addition] = await Promise.all([
      Promise.all(removed.map((id) => DELETE_GRAB_FOOD_GROUP_PERIOD_ACTION(section.id, id))),
      added.length
        ? POST_GRAB_FOOD_NEW_TIME_ACTION({
            store_grabfood_id: store.id,
            group_id: section.id,
            periods: added,
          })
        : { status: true },
    ]);
    const areRemoved = removals.every(({ status, isGone }) => status || isGone);
    // A failed removal has no toast of its own; a failed addition shows the service's reason, which must stay.
    if (!areRemoved && addition.status) toast.error(language.somethingWentWrong);
    return { status: areRemoved && addition.status };
  }

  return (
    <SheetForm title={language.partnerMenu.hours} onSave={periods.data && save} onClose={onClose}>
      {periods.phase === 'loading' && <SkletonView style={{ height: 200, borderRadius: 10 }} />}
      {periods.phase === 'failed' && (
        <EmptyOrError text={language.loadFailed} onRetry={() => void periods.reload()} />
      )}
      <WindowPicker
        periods={periods.data ?? []}
        chosen={draft.values.windows}
        onChange={(windows) => draft.set({ windows })}
        taken={takenWindows(store, section.id)}
      />
    </SheetForm>
  );
}
