export const franchiseMarketingMaterials = {
  GET_MATERIAL_MARKETING: '/franchise/franchisor/marketing-materials',
  GET_MATERIAL_MARKETING_OUTLET: '/franchise/outletfranchisee/marketing-materials',
} as const;

export const franchiseTrainingMaterials = {
  GET_MATERIAL_TRAINING: '/franchise/franchisor/trainee-materials',
  GET_MATERIAL_TRAINING_OUTLET: '/franchise/outletfranchisee/trainee-materials',
} as const;

export const franchiseIdentities = {
  GET_MY_FRANCHISE: '/franchise/outletfranchisee/id',
  GET_MY_FRANCHISOR: '/franchise/franchisor/id',
} as const;

export const franchiseOutletReport = {
  GET_OUTLET_REPORT: '/franchise/franchisor/dashboard',
} as const;

export const franchiseOutlets = {
  OUTLETS_FRANCHISOR: '/franchise/outlet',
  CATEGORY_FRANCHISOR: '/franchise/franchisor/category',
  LEVEL_OUTLET_FRANCHISOR: '/franchise/franchisor/level',
} as const;

export const franchiseRegions = {
  GET_FRANCHISE_ID: '/franchise/franchisor/id',
  COUNTRY_FRANCHISE: '/shippingcountry',
  STATE_FRANCHISE: '/state',
  CITY_FRANCHISE: '/shippingcity',
  DISTRICT_FRANCHISE: '/shippingcitysubdistrict',
} as const;

export const franchisorDashboards = {
  DASHBOARD_CITY_FRANCHISOR: '/franchise/franchisor/dashboard/city',
  DASHBOARD_CATEGORY_FRANCHISOR: '/franchise/franchisor/dashboard/category',
  DASHBOARD_OUTLET_FRANCHISOR: '/franchise/outlet',
  DASHBOARD_SUMMARY_FRANCHISOR: '/franchise/franchisor/dashboard/summary',
  DASHBOARD_PAYMENT_METHOD_FRANCHISOR: '/franchise/franchisor/dashboard/summary/paymentmethods',
  DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR: '/franchise/franchisor/dashboard/summary/package',
  DASHBOARD_CHART_FRANCHISOR: '/franchise/franchisor/dashboard/summary/charts',
  DASHBOARD_SUMMARY_FRANCHISEE: '/franchise/franchisor/dashboard/summary/franchisee',
  DASHBOARD_SUMMARY_PACKAGE_DETAIL: '/franchise/franchisor/dashboard/summary/package/detail',
  DASHBOARD_SUMMARY_PAYMENT_DETAIL: '/franchise/franchisor/dashboard/summary/paymentmethods/details',
  DASHBOARD_SUMMARY_DOWNLOAD_BY_OUTLET: '/franchise/franchisor/dashboard/summary/download/salesbyoutlet',
  DASHBOARD_SUMMARY_DOWNLOAD_BY_DATE: '/franchise/franchisor/dashboard/summary/download/salesbydate',
  DASHBOARD_SUMMARY_DOWNLOAD_BY_PAYMENT:
    '/franchise/franchisor/dashboard/summary/download/salesbypaymentmethod',
  DASHBOARD_SUMMARY_DOWNLOAD_BY_STOCK: '/franchise/franchisor/dashboard/summary/download/stockmovement',
} as const;
