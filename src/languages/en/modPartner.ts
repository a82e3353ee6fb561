export const modPartner = {
  alrDisbursed: 'Paid out',
  makeSurePass: 'Make sure the details match your passbook.',
  registeredOn: 'Registered on',
  successJoinPartner: 'Welcome! You are now a partner.',
  totalComm: 'Total commission',
  unDisbursed: 'Not paid out yet',
  partnerDet: 'Partner details',
  shareWA: 'Run your business with Zemtak POS. Sign up here: ',
  yourPartnerID: 'Your partner ID',
};
