export {};

declare module '@/services/NavigationService' {
  interface Navigators {
    AUTHENTICATION_NAVIGATOR: import('./routes/authentication').AuthenticationRoutes;
    DASHBOARD_NAVIGATOR: import('./routes/dashboard').DashboardRoutes &
      import('./routes/dashboardFranchisor').DashboardFranchisorRoutes;
    FRANCHISE_NAVIGATOR: import('./routes/dashboard').DashboardRoutes;
    PRODUCT_NAVIGATOR: import('./routes/product').ProductRoutes;
    FOODCOURT_NAVIGATOR: import('./routes/dashboard').DashboardRoutes;
    STORE_NAVIGATOR: import('./routes/store').StoreRoutes;
    PROFILE_NAVIGATOR: import('./routes/profile').ProfileRoutes;
    BRANCH_NAVIGATOR: import('./routes/branch').BranchRoutes;
    SHIPPING_NAVIGATOR: import('./routes/shipping').ShippingRoutes;
    SETTLEMENT_NAVIGATOR: import('./routes/settlement').SettlementRoutes;
    NOTIFICATION_NAVIGATOR: import('./routes/notification').NotificationRoutes;
    DEPOSIT_NAVIGATOR: import('./routes/deposit').DepositRoutes;
    CUSTOMER_SUPPLIER_NAVIGATOR: import('./routes/customerSupplier').CustomerSupplierRoutes;
    STAFF_NAVIGATOR: import('./routes/staff').StaffRoutes;
    MOBILE_STORE_NAVIGATOR: import('./routes/mobileStore').MobileStoreRoutes;
    ROUNDING_NAVIGATOR: import('./routes/rounding').RoundingRoutes;
    LOYALTY_POINT_NAVIGATOR: import('./routes/loyaltyPoint').LoyaltyPointRoutes;
    JOIN_PARTNER_NAVIGATOR: import('./routes/joinPartner').JoinPartnerRoutes;
    GALAT_NAVIGATOR: import('./routes/galat').GalatRoutes;
    VOUCHER_DISCOUNT_NAVIGATOR: import('./routes/voucherDiscount').VoucherDiscountRoutes;
    POS_NAVIGATOR: import('./routes/pos').PosRoutes;
    ONLINE_STORE_NAVIGATOR: import('./routes/onlineStore').OnlineStoreRoutes;
    SPECIAL_TYPE_NAVIGATOR: import('./routes/specialType').SpecialTypeRoutes;
    TRANSACTION_NAVIGATOR: import('./routes/transaction').TransactionRoutes;
    SUPPORT_ACCESS_NAVIGATOR: import('./routes/supportAccess').SupportAccessRoutes;
    SALES_RECEIPT_NAVIGATOR: import('./routes/salesReceipt').SalesReceiptRoutes;
    RECEIPT_NOTE_NAVIGATOR: import('./routes/receiptNote').ReceiptNoteRoutes;
    INVENTORY_NAVIGATOR: import('./routes/inventory').InventoryRoutes;
    ONLINE_ORDER_NAVIGATOR: import('./routes/onlineOrder').OnlineOrderRoutes;
    FOOD_DELIVERY_NAVIGATOR: import('./routes/foodDelivery').FoodDeliveryRoutes;
    MARKETPLACE_SALES_NAVIGATOR: import('./routes/marketplaceSales').MarketplaceSalesRoutes;
    DIGITAL_PAYMENT_NAVIGATOR: import('./routes/digitalPayment').DigitalPaymentRoutes;
    PPOB_NAVIGATOR: import('./routes/ppob').PPOBRoutes;
    FRANCHISE_MATERIAL_TRAINING_NAVIGATOR: import('./routes/materialTraining').MaterialTrainingRoutes;
    FRANCHISE_MATERIAL_MARKETING_NAVIGATOR: import('./routes/materialMarketing').MaterialMarketingRoutes;
    FRANCHISE_OUTLET_NAVIGATOR: import('./routes/franchiseOutlet').FranchiseOutletRoutes;
    OUTLETS_FRANCHISOR_NAVIGATOR: import('./routes/outletsFranchisor').OutletsFranchisorRoutes;
    HOME_FRANCHISOR_NAVIGATOR: import('./routes/homeFranchisor').HomeFranchisorRoutes;
    REPORT_FRANCHISOR_NAVIGATOR: import('./routes/reportFranchisor').ReportFranchisorRoutes;
    FRANCHISE_MY_BRANDS_NAVIGATOR: import('./routes/myBrands').MyBrandsRoutes;
  }
}
