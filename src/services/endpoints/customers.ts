export const depositMasterAndSettings = {
  DEPOSITS: '/masterdeposit',
  SETTING_DEPOSIT: '/store-detail',
  UPDATE_DEPOSIT_SETTING: '/on-hold-balance',
} as const;

export const loyaltyPoints = {
  LOYALTY_POINT: '/loyaltypoint',
  LOYALTY_POINT_UPDATE: '/loyaltypoint/update',
  LOYALTY_POINT_REDEEM: '/loyaltypointredeem',
  LOYALTY_POINT_UPDATE_REDEEM: '/loyaltypoint/uselpointredeem',
  LOYALTY_PRODUCT: '/productvariantonlysearch',
} as const;

export const customers = {
  CUSTOMER: '/customer',
  CUSTOMER_TYPE_ATTRIBUTE: '/customertype/updateattr',
  CUSTOMER_REVIEW_ATTRIBUTE: '/customerreview/updateattr',
  CUSTOMER_TYPE: '/customertype',
  CUSTOMER_TYPES: '/customertype',
  CUSTOMER_EXCEL: '/customer/excel',
  CUSTOMER_LOYALTY: '/customerloyaltypoints',
  CUSTOMER_ORDERS: '/customerorder',
  CUSTOMER_ITEMS: '/customerorderitems',
  CUSTOMER_RETURNS: '/customerreturn',
  CUSTOMER_REVIEW: '/customerreview',
  CUSTOMER_SEARCH_PARAMS: '/customersearchparams',
} as const;

export const suppliers = {
  SUPPLIER: '/supplier',
  SUPPLIER_PRODUCT: '/supplierproducts',
  SUPPLIER_DOCUMENT: '/supplier/excel',
} as const;

export const customerDepositTransactions = {
  CUSTOMER_DEPOSIT_TRANSACTION: '/customerdeposittransaction',
  CUSTOMER_EXPIRE_SOON_DEPOSIT_TRANSACTION: '/customerexpiresoondeposittransaction',
} as const;
