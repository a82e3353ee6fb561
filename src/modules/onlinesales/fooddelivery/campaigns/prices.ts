import type { GrabFoodCampaignRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';

type Campaign = Pick<GrabFoodCampaignRecord, 'disc_type' | 'disc_value' | 'disc_cap'>;

/** A percentage keeps its decimals; an amount has none. */
export function discountOf({ disc_type, disc_value }: Campaign) {
  const value = Number(disc_value) || 0;
  return disc_type === 2 ? value : Math.round(value);
}

/** An item's price and its discounted price; `reduced` is undefined if the campaign doesn't change it. */
export function priceWith(campaign: Campaign, item: GrabFoodItemRecord) {
  const { disc_type, disc_cap } = campaign;
  const price = Math.round(Number(item.alias_price) || 0);
  const value = discountOf(campaign);
  const max = Number(disc_cap) || Infinity;
  const off = { 1: value, 2: Math.min(max, Math.round((price * value) / 100)), 3: 0, 4: 0 }[disc_type];
  return { price, reduced: off > 0 ? Math.max(0, price - off) : undefined };
}
