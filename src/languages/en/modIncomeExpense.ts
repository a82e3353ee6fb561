export const modIncomeExpense = {
  changeExpense: 'Edit expense',
  changeIncome: 'Edit income',
  confirmDeleteExpenseTrans: 'Delete this expense?',
  confirmDeleteIncomeTrans: 'Delete this income?',
  deleteExpense: 'Delete expense',
  deleteIncome: 'Delete income',
  descFixOpex: 'for costs that stay the same every month, such as rent and salaries.',
  descHPP: 'for what your products cost you, such as ingredients and packaging.',
  descOther: 'for all other expenses.',
  newType: 'Saving adds this as a new type',
  transNo: 'Transaction number',
  typeExpense: 'Type of expense',
};
