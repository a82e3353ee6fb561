import { Fragment, useState } from 'react';
import { BreakRow, FormScreen, InputTime, Pair, PlusButton, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { hasUnset, isValidSlotTime, MAX_SLOTS, slotAfter, type SlotEdge } from '../shared/stagedDay';
import { breakText, isAdjacent } from '../shared/breakText';

/** Edits one day's opening hours; the caller saves them in `onSet`. */
export function GrabFoodPeriod() {
  const { stagingDay, onSet } = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_PERIOD_SCREEN');
  const [slots, setSlots] = useState(stagingDay.day_ids);
  const [refused, setRefused] = useState(0);
  const { modGlobal, modMarketplace } = language;
  const day = { ...stagingDay, day_ids: slots };

  const field = (at: number, edge: SlotEdge) => (
    <InputTime
      // The picker keeps its own value; remounting it reverts a rejected time.
      key={`${edge} ${refused}`}
      title={edge === 'start_time' ? modGlobal.start : modGlobal.end}
      value={slots[at]?.[edge]}
      onChange={(time) => {
        if (!isValidSlotTime(slots, at, edge, time)) return setRefused(refused + 1);
        setSlots(slots.map((slot, index) => (index === at ? { ...slot, [edge]: time } : slot)));
      }}
    />
  );

  return (
    <FormScreen
      check={() => (hasUnset(day) ? modMarketplace.timeNotSet : undefined)}
      onSave={async () => {
        onSet(day);
        return { status: true };
      }}
    >
      {slots.map((slot, at) => {
        const before = slots[at - 1];
        return (
          <Fragment key={at}>
            {before && (
              <BreakRow
                text={breakText(before, slot) || modMarketplace.noBreak}
                hasClock={isAdjacent(before, slot)}
                onRemove={() => setSlots(slots.filter((_, index) => index !== at))}
              />
            )}
            <Pair>
              {field(at, 'start_time')}
              {field(at, 'end_time')}
            </Pair>
          </Fragment>
        );
      })}
      {slots.length < MAX_SLOTS && (
        <PlusButton
          title={modMarketplace.addPeriod}
          onPress={() => setSlots([...slots, slotAfter(slots.at(-1)!)])}
        />
      )}
    </FormScreen>
  );
}
