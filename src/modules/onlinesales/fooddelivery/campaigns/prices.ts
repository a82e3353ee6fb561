import type { GrabFoodCampaignRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';
import { readNumber, roundMoney } from '@/utils';

type Campaign = Pick<GrabFoodCampaignRecord, 'disc_type' | 'disc_value' | 'disc_cap'>;

/** An item's price and its discounted price; `reduced` is undefined if the campaign doesn't change it. */
export function priceWith({ disc_type, disc_value, disc_cap }: Campaign, item: GrabFoodItemRecord) {
  const price = readNumber(item.alias_price);
  const value = readNumber(disc_value);
  const max = readNumber(disc_cap) || Infinity;
  const off = { 1: value, 2: Math.min(max, (price * value) / 100), 3: 0, 4: 0 }[disc_type];
  return { price, reduced: off > 0 ? Math.max(0, roundMoney(price - off)) : undefined };
}
