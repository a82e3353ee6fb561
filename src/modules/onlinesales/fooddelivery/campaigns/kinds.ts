import type { GrabFoodCampaignRecord } from '@/actions/ServiceFacade';
import { IcGiftGray, IcNominalGray, IcPercentGray, IcVehicleGray } from '@/assets/icons';
import { language } from '@/languages';

export type CampaignKind = GrabFoodCampaignRecord['disc_type'];

export const CAMPAIGN_KINDS = [
  { type: 1, name: 'nominalDisc', picture: IcNominalGray },
  { type: 2, name: 'percentDisc', picture: IcPercentGray },
  { type: 3, name: 'deliverDisc', picture: IcVehicleGray },
  { type: 4, name: 'freeItem', picture: IcGiftGray },
] as const;

export function campaignKindOf(type: CampaignKind) {
  const { name, picture } = CAMPAIGN_KINDS.find((kind) => kind.type === Number(type)) ?? CAMPAIGN_KINDS[3];
  return { name: language.modMarketplace[name], picture };
}
