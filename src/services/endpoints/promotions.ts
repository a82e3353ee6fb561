export const discountsAndPromotions = {
  DISCOUNT_SALES: '/discountsales',
  CLONE_DISCOUNT_SALES: '/clonediscountfromstore',
  DISCOUNT_VOUCHER: '/discountvoucher',
  PROMOTION_POS: '/promosi-pos',
} as const;
