import { screen } from '../screen';
import { makeStack } from '../table';
import type { Item, Titled } from './params';

export type VoucherDiscountRoutes = {
  SELL_DISCOUNT_FORM_SCREEN: Titled;
  DISCOUNT_VOUCHER_FORM_SCREEN: Titled;
  PROMOTION_POS_FORM_SCREEN: Titled;
  PROMOTION_POS_NEW_FORM_SCREEN: Titled;
  SELL_DISCOUNT_DETAIL_SCREEN: Titled & { data: Item };
  DISCOUNT_VOUCHER_DETAIL_SCREEN: Titled & { data: Item };
  PROMOTION_POS_DETAIL_SCREEN: Titled & { data: Item };
  PROMOTION_POS_NEW_DETAIL_SCREEN: Titled & { data: Item };
  SELL_DISCOUNT_COPY_SCREEN: Titled;
  DISCOUNT_VOUCHER_COPY_SCREEN: Titled;
  PROMOTION_POS_COPY_SCREEN: Titled;
};

export const VoucherDiscountNavigator = makeStack<VoucherDiscountRoutes>({
  SELL_DISCOUNT_FORM_SCREEN: {
    screen: screen(() => import('@/modules/promotions/sales/SellDiscountForm'), 'SellDiscountForm'),
    header: 'detail',
  },
  DISCOUNT_VOUCHER_FORM_SCREEN: {
    screen: screen(() => import('@/modules/promotions/vouchers/DiscountVoucherForm'), 'DiscountVoucherForm'),
    header: 'detail',
  },
  PROMOTION_POS_FORM_SCREEN: {
    screen: screen(() => import('@/modules/promotions/pos/forms'), 'PromotionForm'),
    header: 'detail',
  },
  PROMOTION_POS_NEW_FORM_SCREEN: {
    screen: screen(() => import('@/modules/promotions/pos/forms'), 'PromotionPosForm'),
    header: 'detail',
  },
  SELL_DISCOUNT_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/promotions/sales/SellDiscountDetail'), 'SellDiscountDetail'),
    header: 'detail',
  },
  DISCOUNT_VOUCHER_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/promotions/vouchers/DiscountVoucherDetail'),
      'DiscountVoucherDetail',
    ),
    header: 'detail',
  },
  PROMOTION_POS_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/promotions/pos/details'), 'PromotionDetail'),
    header: 'detail',
  },
  PROMOTION_POS_NEW_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/promotions/pos/details'), 'PromotionPosDetail'),
    header: 'detail',
  },
  SELL_DISCOUNT_COPY_SCREEN: {
    screen: screen(() => import('@/modules/promotions/copy/copies'), 'SellDiscountCopy'),
    header: 'form',
  },
  DISCOUNT_VOUCHER_COPY_SCREEN: {
    screen: screen(() => import('@/modules/promotions/copy/copies'), 'DiscountVoucherCopy'),
    header: 'form',
  },
  PROMOTION_POS_COPY_SCREEN: {
    screen: screen(() => import('@/modules/promotions/copy/copies'), 'PromotionCopy'),
    header: 'form',
  },
});
