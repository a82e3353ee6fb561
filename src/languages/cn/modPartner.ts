export const modPartner = {
  alrDisbursed: '已发放',
  makeSurePass: '请确保资料与您的存折一致。',
  registeredOn: '注册于',
  successJoinPartner: '欢迎！您已成为合伙人。',
  totalComm: '佣金总额',
  unDisbursed: '未发放',
  partnerDet: '合伙人详情',
  shareWA: '用 Zemtak POS 经营您的生意，点此注册：',
  yourPartnerID: '您的合伙人编号',
};
