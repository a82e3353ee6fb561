import { load, mayBeEmpty, write } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { CampaignRecord, Id } from '@/state/records';
import { setCampaign } from '@/state/setters';

type CampaignReport = { campaign_id: Id; dont_show_again: 0 | 1; clicked: 0 | 1 };

export const GET_CAMPAIGN_ACTION = load<CampaignRecord[]>('CAMPAIGN', setCampaign, {
  isBackground: true,
  ...mayBeEmpty,
  pick: (body) => (Array.isArray(body.data) ? body.data : []),
});

const track = write<unknown, CampaignReport>('POST', 'TRACK_CAMPAIGN', {
  name: 'USE_CAMPAIGN_ACTION',
  overlay: false,
  fail: 'log',
  isBackground: true,
});

/** Tracks the user's action on a campaign, then reloads the campaigns even if that failed. */
export async function USE_CAMPAIGN_ACTION(report: CampaignReport) {
  const inStore = pinStore();
  const result = await track(report);
  await inStore(() => GET_CAMPAIGN_ACTION());
  return result;
}
