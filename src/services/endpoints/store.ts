export const storeSettings = {
  STORE: '/store',
  NEW_STORE: '/newstore',
  INFO_STORE: '/generalsetting',
  UPDATE_INFO_STORE: '/generalsetting/update',
  PUBLISH_STORE_WEB: '/generalsetting/publish',
  STORE_UPLOAD_LOGO: '/generalsetting/uploadlogo',
  KIOSK: '/kiosk',
  KIOSK_UPDATE: '/kiosk/storeupdate',
  KIOSK_UPLOAD_LOGO: '/kiosk/uploadlogo',
  KIOSK_UPLOAD_BANNER: '/kiosk/uploadbanner',
  CURRENCY: '/storecurrency',
  CURRENCIES: '/storecurrency/getcurrency',
  STORE_CURRENCY: '/storecurrency/update',
  BASE_CURRENCY: '/storecurrency/updatebasecurrency',
  DELETE_CURRENCY: '/storecurrency/delete',
  CREATE_CURRENCY: '/storecurrency/store',
  BRANCHS: '/storebranches',
  BRANCH_STORES: '/storebranches/gettoko',
  BRANCH_DELETE: '/storebranches/delete',
  BRANCH_UPDATE: '/storebranches/updateattr',
  BRANCH_CREATE: '/storebranches/store',
  TAX: '/tax',
  TAX_UPDATE: '/tax/update',
  NOTICATIONS: '/notifications',
  ROUNDING: '/roundingsetting',
  STORE_USERS: '/storeusers',
  REGISTER_CREATE_STORE: '/register-create-store',
} as const;

export const supportAccess = {
  SUPPORT_ACCESS: '/zemtaksupport/access',
} as const;

export const satisfactionMeasures = {
  GET_SATISFACTION_MEASURES: '/satisfactionmeasures',
  ADD_SATISFACTION_MEASURES: '/satisfactionmeasures/store',
  UPDATE_SATISFACTION_MEASURES: '/satisfactionmeasures/update',
  DELETE_SATISFACTION_MEASURES: '/satisfactionmeasures/delete',
  GET_CUSTOMER_SATISFACTION: '/customersatisfaction',
  DOWNLOAD_EXCEL_CUSTOMER_SATISFACTION: '/customersatisfaction/export',
} as const;
