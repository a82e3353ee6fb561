import type { OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { durationText, isOn, joinClock, minutesOf, splitMinutes } from '@/utils';
import { savingTogether } from '../useOnlineSettings';

export type PartProps = { settings: OnlineOrderSettingRecord; isLocked: boolean };

function clockOf(total: number) {
  const { hours, minutes } = splitMinutes(total);
  return joinClock([hours, minutes, 0]);
}

/** Unlike `hoursAndMinutes`, always includes the minutes, which the stepper beside it changes. */
export const cancelDelayText = (total: number) => durationText(splitMinutes(total), { always: 'minutes' });

export const colorAndCancelOf = (settings: OnlineOrderSettingRecord) => ({
  colour: settings.online_color_id,
  isActive: isOn(settings.use_cancel_automatically),
  minutes: minutesOf(settings.cancel_automatically),
});

export const saveColorAndCancel = savingTogether({
  values: colorAndCancelOf,
  body: ({ colour, isActive, minutes }) => ({
    online_color_id: colour,
    cancel_automatically: clockOf(minutes),
    use_cancel_automatically: isActive ? 1 : 0,
  }),
  choices: [['isActive', 'minutes']],
});

/** The data URI of a base64 preview. */
export const pictureOf = ({ base64 }: { base64?: string }) =>
  base64 && (base64.startsWith('data:') ? base64 : `data:image/png;base64,${base64}`);
