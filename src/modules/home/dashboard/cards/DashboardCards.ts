export { CardExpense, CardIncome } from './CardCashFlow';
export { CardGroupProduct } from './CardGroupProduct';
export { CardHeaderStore } from './CardHeaderStore';
export { CardNews } from './CardNews';
export { CardRecentOrder } from './CardRecentOrder';
export { CardReturns } from './CardReturns';
export { CardSelling } from './CardSelling';
export { CardSourceOfSales } from './CardSourceOfSales';
