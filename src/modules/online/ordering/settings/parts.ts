import type { OnlineOrderSettingChange, OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { toFlag } from '@/utils';

/** What each part of the settings page is given. */
export type PartProps = {
  settings: OnlineOrderSettingRecord;
  isLocked: boolean;
  onSave: (change: OnlineOrderSettingChange) => Promise<{ status: boolean }>;
};

/** Out of "HH:MM:SS". */
export const minutesOf = (duration?: string | null) => {
  const [hours = 0, minutes = 0] = (duration ?? '').split(':').map((part) => Number(part) || 0);
  return 60 * hours + minutes;
};

const two = (number: number) => String(number).padStart(2, '0');
export const durationOf = (minutes: number) => `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}:00`;

export function durationText(total: number) {
  const { hours, minutes } = language.modGlobal;
  const whole = Math.floor(total / 60);
  return `${whole ? `${whole} ${hours.toLowerCase()} ` : ''}${total % 60} ${minutes.toLowerCase()}`;
}

/** The service takes the colours and what becomes of unpaid orders together. */
export const lookOf = ({
  online_color_id,
  cancel_automatically,
  use_cancel_automatically,
}: OnlineOrderSettingRecord): OnlineOrderSettingChange => ({
  online_color_id,
  cancel_automatically: durationOf(minutesOf(cancel_automatically)),
  use_cancel_automatically: toFlag(use_cancel_automatically),
});

/** A picture that came as text, as an address that shows it. */
export const pictureOf = ({ base64 }: { base64?: string }) =>
  base64 && (base64.startsWith('data:') ? base64 : `data:image/png;base64,${base64}`);
