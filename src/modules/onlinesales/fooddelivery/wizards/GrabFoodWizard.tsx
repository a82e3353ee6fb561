import { useState } from 'react';
import {
  GET_GRAB_FOOD_CATEGORY_ACTION,
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  GET_GRAB_FOOD_MENU_ACTION,
  POST_GRAB_FOOD_MENU_ITEM_ACTION,
  POST_GRAB_FOOD_SAVE_SECTIONTIME_ACTION,
  UPDATE_GRAB_FOOD_MASTER_PERIOD_ACTION,
  type GrabFoodPeriodRecord,
  type GrabFoodStoreRecord,
} from '@/actions/ServiceFacade';
import {
  CheckBox,
  FindField,
  Input,
  Page,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { openDays, removeSlots } from '../shared/openHours';
import { hasUnset, UNSET } from '../shared/stagedDay';
import { useNewItems } from '../shared/useNewItems';
import { WeekHours } from '../shared/WeekHours';
import { WindowPicker } from '../shared/WindowPicker';
import { byName } from '../shared/byName';
import { FirstItems } from './FirstItems';
import { mergeWeek, useWeek, withoutSlots } from './week';
import { Wizard } from './Wizard';

/** Sets up the first menu: opening hours, a section, a category and its items. */
export function GrabFoodWizard() {
  const record = useRecord<GrabFoodPeriodRecord[]>(() => GET_GRAB_FOOD_MASTER_PERIOD_ACTION());
  if (!record.data) return <Page record={record} />;
  return <Steps stored={record.data} />;
}

function Steps({ stored }: { stored: GrabFoodPeriodRecord[] }) {
  const { grabFoodStore, reload } = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_WIZARD_SCREEN');
  const { goBack } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const [periods, setPeriods] = useState(stored);
  const week = useWeek(stored, { start_time: UNSET, end_time: UNSET });
  const [name, setName] = useState('');
  const [ticked, setSlots] = useState<Id[]>([]);
  const [category, setCategory] = useState<string>();
  const [isSectionSaved, setSectionSaved] = useState(false);
  const [store, setStore] = useState<GrabFoodStoreRecord>(grabFoodStore);
  const newItems = useNewItems();
  const { modGlobal, modMarketplace, partnerListing, partnerMenu } = language;
  const store_grabfood_id = grabFoodStore.id;
  const allSlots = openDays(periods).flatMap(({ times }) => (times ?? []).map(({ time_id }) => time_id));
  // The user may have gone back and removed slots that were ticked.
  const slots = ticked.filter((id) => allSlots.includes(id));
  const hasAll = slots.length === allSlots.length;
  const section = store.group_menu?.[0];
  const alias = { is_alias: 1, name: category } as const;

  async function saveHours() {
    const inStore = pinStore();
    const merged = mergeWeek(week.days, periods, ({ day }) => ({ day, type: 0, days: [] }));
    const gone = await removeSlots(merged.surplus);
    const result = await inStore(() =>
      UPDATE_GRAB_FOOD_MASTER_PERIOD_ACTION({
        store_grabfood_id,
        is_wizard_update: 1,
        periods: merged.periods,
      }),
    );
    // The next step needs the ids of the new slots, which a response without data doesn't bring.
    const saved =
      result.status && !result.data ? await inStore(() => GET_GRAB_FOOD_MASTER_PERIOD_ACTION()) : result;
    // The slot deletions have gone through even if this save failed.
    setPeriods(saved.status && saved.data ? saved.data : withoutSlots(periods, gone));
    return saved.status;
  }

  async function saveSection() {
    const inStore = pinStore();
    if (!isSectionSaved) {
      const body = { store_grabfood_id, name, periods: slots, category: alias };
      const { status } = await POST_GRAB_FOOD_SAVE_SECTIONTIME_ACTION(body);
      if (!status) return false;
      setSectionSaved(true);
      // Reload now, so that the section shows on the menu even if the user leaves here.
      reload?.();
    }
    // Refetch, since the items are added to the section as stored.
    const { status, data } = await inStore(() => GET_GRAB_FOOD_MENU_ACTION());
    if (status) setStore(data);
    return status;
  }

  async function saveItems() {
    if (!section) return false;
    const { status } = await POST_GRAB_FOOD_MENU_ITEM_ACTION({
      store_grabfood_id,
      group_id: section.id,
      category: alias,
      menu: newItems.items.map(({ entry }) => entry),
    });
    if (status) {
      reload?.();
      goBack();
    }
    return false;
  }

  return (
    <Wizard
      lastTitle={modGlobal.done}
      steps={[
        {
          title: modMarketplace.openHours,
          missing:
            week.days.length === 0
              ? modMarketplace.noOpenHMerc
              : week.days.some(hasUnset)
                ? modMarketplace.periodHNotSet
                : undefined,
          onNext: saveHours,
          content: <WeekHours {...week} />,
        },
        {
          title: partnerListing.firstSection,
          missing: !name
            ? modMarketplace.sectionNFill
            : slots.length === 0
              ? modMarketplace.selectOpenHour
              : undefined,
          content: (
            <>
              <Input title={modMarketplace.sectionN} value={name} onChangeText={setName} />
              <CheckBox
                label={modGlobal.selectAll}
                value={hasAll}
                onChange={() => setSlots(hasAll ? [] : allSlots)}
              />
              <WindowPicker periods={periods} chosen={slots} onChange={setSlots} />
            </>
          ),
        },
        {
          title: partnerListing.firstCategory,
          hidesBack: isSectionSaved,
          missing: category ? undefined : modMarketplace.selectCatF,
          onNext: saveSection,
          content: (
            <FindField
              title={partnerMenu.categoryName}
              read={GET_GRAB_FOOD_CATEGORY_ACTION}
              query={{ per_page: '15', page: '1' }}
              searchBy={byName}
              debounceMs={350}
              textOf={(found) => found.name}
              value={category}
              onPick={(picked) => setCategory(picked?.name)}
            />
          ),
        },
        {
          title: partnerListing.firstItems,
          hidesBack: true,
          missing: newItems.items.length ? undefined : modMarketplace.selectItemF,
          onNext: saveItems,
          content: section && <FirstItems store={store} section={section} newItems={newItems} />,
        },
      ]}
    />
  );
}
