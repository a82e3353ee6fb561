export const generalLookups = {
  CONTACT_PERSON: '/contactperson',
  REFERRAL: '/partner/code',
  BUSINESS_TYPE: '/businesstype',
  CHECK_URL_STORE: '/storebyurl',
  COUNTRY: '/getcountry',
  PROVINCE: '/getstate',
  CITY: '/getcity',
  DISTRICT: '/shippingcitysubdistrict',
  MEASUREMENT_UNIT: '/uom',
  MEASUREMENT_UNIT_CONVERSION: '/searchuoms',
  LAST_CUSTOMER_NO: '/generalsetting/lastcustomerno',
  DEVICE: '/pos-device-bystore',
  DEVICE_CREATE: '/store-device',
  DEVICE_UPDATE: '/upt-device',
  DEVICE_DELETE: '/del-device',
  BANK: '/bank',
  SHIPPING_CITY: '/shippingcity',
  USER_SATISFACTION_CHECK: '/surveysatisfaction_check',
  USER_SATISFACTION_TRACK: '/surveysatisfaction_tracking',
  CSI_QUESTION: '/csi/question',
  SEND_EMAIL_ORDER: '/allorder/sendemail',
} as const;

export const session = {
  LOGIN: '/login',
  SIGNUP: '/register',
  LOGOUT: '/logout',
  RESET_PASSWORD: '/password/create',
  SEND_OTP: '/resendotp',
  VERIFY_OTP: '/verifyotp',
  SIGNUP_V2: '/register-v2',
  SEND_OTP_V2: '/send-otp-register-v2',
  VERIFY_OTP_V2: '/verify-otp-register-v2',
} as const;

export const userAndProfile = {
  USER_DATA_SENSITIVE: '/userdatasensitive',
  USER: '/user',
  PROFILE: '/myprofile',
  PROFILE_UPLOAD: '/myprofile/upload',
  CHECK_PASSWORD: '/settlement/account/cekpassword',
  SEND_OTP_PHONE: '/myprofile/changephone/resendotp',
  SEND_OTP_PASSWORD: '/myprofile/changepassword/resendotp',
  VERIFY_OTP_UPDATE: '/myprofile/verifyotp',
  EMAIL_VERIFY: '/resend/activate',
  UPLOAD_DATA_SENSITIVE: '/upload-userdatasensitive',
} as const;

export const maps = {
  GEO_LOCATION: '/maps/geocodebylatlon',
  MAPS_PLACE_AUTOCOMPLETE: '/maps/placeautocomplete',
  MAPS_PLACE_DETAILS: '/maps/placedetails',
} as const;

export const notificationsAndStockInOut = {
  EMAIL_NOTIFICATION: '/emailnotify',
  EMAIL_NOTIFICATION_DETAIL: '/emailnotify/detail',
  EMAIL_NOTIFICATION_UPDATE: '/emailnotify/update',
  SMS_NOTIFICATION: '/smsnotify',
  SMS_NOTIFICATION_DETAIL: '/smsnotify/detail',
  SMS_NOTIFICATION_UPDATE: '/smsnotify/update',
  TWILIO: '/twilioconfig',
  TWILIO_UPDATE: '/twilioconfig/update',
  IN_OUT_DETAIL: '/stockinouts',
  IN_OUT_TRANSFER: '/stockinoutstransfer',
} as const;

export const newsAndDashboard = {
  NEWS: '/static/whatsnew/data.json',
  DASHBOARD_COMPARE_SALES: '/dashboard/comparesales',
  DASHBOARD: '/dashboard',
} as const;

export const integrations = {
  THIRD_PARTY_BY_STORE: '/thirdparty-bystore',
} as const;

export const campaigns = {
  CAMPAIGN: '/campaign',
  TRACK_CAMPAIGN: '/campaign/track',
} as const;

export const customerSatisfactionSurveys = {
  CSAT_CHECK_SURVEY: '/csat/cek-survey',
  CSAT_LIST_EXPLANATION: '/csat/list-explanation',
  CSAT_LIST_TRAINING: '/csat/list-installation-and-training',
  CSAT_STORE_SURVEY: '/csat/store-survey',
} as const;

export const netPromoterSurveys = {
  NET_PROMOTOR_SCORE_CHECK: '/modal/customer-care-experiences/check',
  NET_PROMOTOR_SCORE_LIST_QUESTION: '/modal/customer-care-experiences/get-questions',
  NET_PROMOTOR_SCORE_STORE: '/modal/customer-care-experiences/submit',
} as const;
