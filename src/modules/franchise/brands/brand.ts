import type { FranchiseBrandRecord } from '@/actions/ServiceFacade';
import type { StoreInfo } from '@/state/records';
import { isOn, readNumber } from '@/utils';

/** Some of the brand's fields are stored on the store record. */
export const brandForm = (
  info: StoreInfo,
  { link_instagram, link_tiktok, indicator }: FranchiseBrandRecord,
) => ({
  name: info.name ?? '',
  link_facebook: String(info.link_facebook ?? ''),
  link_instagram: link_instagram ?? '',
  link_tiktok: link_tiktok ?? '',
  loss: readNumber(indicator?.loss_indicator),
  profit: readNumber(indicator?.profit_indicator),
  isDefault: isOn(indicator?.use_default_outlet_performance) ? 1 : 0,
});

export const brandBody = ({ loss, profit, isDefault, ...texts }: ReturnType<typeof brandForm>) => ({
  ...texts,
  'indicator[loss_indicator]': loss,
  'indicator[profit_indicator]': profit,
  'indicator[use_default_outlet_performance]': isDefault,
});
