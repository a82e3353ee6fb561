import type { OnlineOrderSettingChange, OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { durationText, joinClock, minutesOf, splitMinutes, toFlag } from '@/utils';

export type PartProps = {
  settings: OnlineOrderSettingRecord;
  isLocked: boolean;
  onSave: (change: OnlineOrderSettingChange) => Promise<{ status: boolean }>;
};

export const cancelMinutesOf = ({ cancel_automatically }: OnlineOrderSettingRecord) =>
  minutesOf(cancel_automatically);

export function durationOf(total: number) {
  const { hours, minutes } = splitMinutes(total);
  return joinClock([hours, minutes, 0]);
}

/** Unlike `hoursAndMinutes`, always includes the minutes, which the stepper beside it changes. */
export const cancelDelayText = (total: number) => durationText(splitMinutes(total), { always: 'minutes' });

/** The colour and the auto-cancel settings must be sent together. */
export const colorAndCancelBody = (settings: OnlineOrderSettingRecord): OnlineOrderSettingChange => ({
  online_color_id: settings.online_color_id,
  cancel_automatically: durationOf(cancelMinutesOf(settings)),
  use_cancel_automatically: toFlag(settings.use_cancel_automatically),
});

/** The data URI of a base64 preview. */
export const pictureOf = ({ base64 }: { base64?: string }) =>
  base64 && (base64.startsWith('data:') ? base64 : `data:image/png;base64,${base64}`);
