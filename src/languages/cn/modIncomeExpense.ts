export const modIncomeExpense = {
  changeExpense: '编辑支出',
  changeIncome: '编辑收入',
  confirmDeleteExpenseTrans: '删除这笔支出吗？',
  confirmDeleteIncomeTrans: '删除这笔收入吗？',
  deleteExpense: '删除支出',
  deleteIncome: '删除收入',
  descFixOpex: '用于每月固定的费用，如房租和工资。',
  descHPP: '用于商品的成本，如原料和包装。',
  descOther: '用于其他所有支出。',
  newType: '保存时会添加为新类型',
  transNo: '交易编号',
  typeExpense: '支出类型',
};
