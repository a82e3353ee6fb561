import type { GrabFoodWindow } from '@/actions/ServiceFacade';

/** A campaign's days and time range as display texts. */
export function hoursText(days: readonly { fday: string; windows: readonly GrabFoodWindow[] }[]) {
  const running = days.filter(({ windows }) => windows.length > 0);
  const first = running[0]?.windows[0];
  const last = running.at(-1)?.windows.at(-1);
  return {
    days: running.map(({ fday }) => fday).join(', '),
    range: first && last ? `${first.fstart_time} ••• ${last.fend_time}` : '',
  };
}
