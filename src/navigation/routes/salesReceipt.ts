import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Reload } from './params';

export type SalesReceiptRoutes = {
  SALES_RECEIPT: undefined;
  PREVIEW_RECEIPT: undefined;
  SIGNATURE: (Reload & { image?: boolean; file?: { uri: string } }) | undefined;
  CHANGE_THEME_RECEIPT: { currentTheme?: Id } & Reload;
};

/** How a sales receipt looks. */
export const SalesReceiptNavigator = makeStack<SalesReceiptRoutes>({
  SALES_RECEIPT: { screen: later, header: 'form', title: 'addAccess' },
  PREVIEW_RECEIPT: { screen: later, header: 'form', title: 'modSalesReceipt.receiptDesign' },
  SIGNATURE: { screen: later, header: 'form', title: 'modSalesReceipt.signature' },
  CHANGE_THEME_RECEIPT: { screen: later, header: 'form', title: 'modSalesReceipt.receiptDesign' },
});
