export const people = {
  customers: '位顾客',
  deleteCustomer: ['删除顾客', '及其所有资料？'],
  expiryMissing: '请选择到期日期',
  frozen: '该顾客已被冻结',
  noTypes: '暂无顾客类型，请在“顾客与供应商”的“类型”标签页中添加。',
  pointsUsed: '已用积分',
  ratingSettings: '顾客评价的项目',
};
