import { config } from '@/actions/ServiceFacade';
import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils';

const vouchers = screen(() => import('./lists/DiscountVouchers'), 'DiscountVouchers');
const sales = screen(() => import('./lists/SellDiscounts'), 'SellDiscounts');
const classic = screen(() => import('./lists/promotionLists'), 'Promotions');
const next = screen(() => import('./lists/promotionLists'), 'PromotionPos');

export function VoucherDiscounts() {
  const { is_onlineshop, is_pos } = useSelectedStore();
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'SELL_DISCOUNT_SCREEN',
          title: language.discountSell,
          screen: sales,
          shown: isOn(is_onlineshop) && sees('sales_discount'),
        },
        {
          name: 'DISCOUNT_COUPON_SCREEN',
          title: language.discountCoupon,
          screen: vouchers,
          shown: sees('discount_coupons'),
        },
        {
          name: 'PROMOTION_SCREEN',
          title: language.posPromotion,
          screen: config.PUBLISHED ? classic : next,
          shown: isOn(is_pos) && sees('promotion_pos'),
        },
      ]}
    />
  );
}
