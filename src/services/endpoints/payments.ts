export const settlements = {
  SETTLEMENT: '/settlement',
  SETTLEMENT_PAYMENT_DETAIL: '/settlement/details',
  SETTLEMENT_ONLINE: '/settlement/selforder',
  SETTLEMENT_ACCOUNT: '/settlement/account',
  SETTLEMENT_EXPORT: '/settlement/export',
  SETTLEMENT_BANK: '/bankswift',
  SETTLEMENT_CHECK_PASSWORD: '/settlement/account/cekpassword',
  SETTLEMENT_DOWNLOAD_ADENDUM: '/settlement/account/addendumdownload',
  SETTLEMENT_EXAMPLE_ADENDUM: '/settlement/account/addendumexample',
} as const;

export const partnerProgramme = {
  PARTNER: '/masterpartner',
  BANK_PARTNER: '/bankswift',
  UPDATE_BANK_PARTNER: '/masterpartner/addbank',
} as const;

export const ppob = {
  PPOB_SALDO_BALANCE: '/ppob-saldo',
  PPOB_LIST_TRANSACTION: '/ppob-transaction',
  PPOB_SERVICE: '/ppob-service',
  PPOB_SERVICE_ITEM: '/ppob-service-item',
  PPOB_TOPUP_HISTORY: '/ppob-topup-history',
  PPOB_ALL_WITHDRAW: '/ppob-all-withdraw',
  PPOB_BANK_ACCOUNT: '/ppob-bank-account',
  PPOB_LIST_BANK: '/ppob-list-bank',
  PPOB_ADD_BANK: '/ppob-add-bank-account',
  PPOB_PAYMENT_METHOD: '/billings/paymentmode',
  PPOB_ACTIVATION_DETAIL: '/ppob-activation-topup-detail/',
  PPOB_ADDENDUM: '/ppob-addendum-example/',
  PPOB_ADDENDUM_DOWNLOAD: '/ppob-addendum-download/',
  PPOB_MARKING: '/ppob-marking',
  PPOB_TOPUP: '/ppob-topup',
  PPOB_WITHDRAW: '/ppob-withdraw',
  PPOB_CHANGE_BANK: '/ppob-change-bank-account',
  PPOB_CONFIRM_TOPUP_UPLOAD: '/ppob-confirm-topup/upload',
  PPOB_CONFIRM_TOPUP: '/ppob-confirm-topup',
  PPOB_ACTIVATION: '/ppob-activation',
  PPOB_ACTIVATION_SERVICE: '/ppob-activation-service',
  PPOB_TNC: '/ppob-termconditions',
} as const;

export const digitalPaymentSubmissions = {
  QRIS_SUBMISSION: '/zemtakqris-submission',
  EWALLET_SUBMISSION: '/activation/service/digital-payment',
} as const;
