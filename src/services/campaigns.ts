import { storage } from '@/platform/storage';
import { store } from '@/state';
import { info } from '@/state/overlays';
import type { CampaignRecord } from '@/state/records';
import { isSameOrBefore, newDate } from '@/utils/calendar';
import { isOn, messageOf, tryParseInt } from '@/utils/values';

const isOpen = ({ status, end_date, end_time }: CampaignRecord) =>
  status === 'O' && isSameOrBefore(new Date(), newDate(end_time ? `${end_date} ${end_time}` : end_date));

/** Counts a visit and returns whether the campaign is now due. */
async function visit({ id, module_visit_count }: CampaignRecord) {
  const [counted, isDone] = [await storage.get(`c${id}`), await storage.get(`bc${id}`)];
  const wanted = Number(module_visit_count);
  if (wanted === 1 || (counted !== null && Number(counted) === wanted)) return !isDone;
  await storage.set(`c${id}`, String(tryParseInt(counted) + 1));
  return false;
}

/** Milliseconds before a campaign opens. */
export const delayOf = ({ is_delay, delay_duration }: CampaignRecord) =>
  isOn(is_delay) ? tryParseInt(delay_duration) * 1000 : 1000;

/** Call before a campaign opens: resets its visit count and marks a non-repeating one as done. */
export function markCampaignShown({ id, module_visit_count, is_repeat }: CampaignRecord) {
  if (Number(module_visit_count) !== 1) void storage.remove(`c${id}`);
  if (!isOn(is_repeat)) void storage.set(`bc${id}`, '1');
}

/** Counts a visit to a feature and opens the campaigns that become due. */
export async function clickForCampaign({ module }: { module?: string }) {
  try {
    const due: CampaignRecord[] = [];
    for (const campaign of store.getState().global.campaign.filter(isOpen)) {
      const targets = campaign.module ?? [];
      const visits = targets.length ? targets.filter(({ key }) => key === module).length : 1;
      for (let count = 0; count < visits; count += 1) if (await visit(campaign)) due.push(campaign);
    }
    if (due.length) info.show({ type: 'CM', data: due });
  } catch (error) {
    console.log('[CAMPAIGN]: ', messageOf(error));
  }
}
