import type { ReceiptTheme } from '@/actions/salesReceipt';
import { screen } from '../screen';
import { makeStack } from '../table';

export type SalesReceiptRoutes = {
  SALES_RECEIPT: undefined;
  PREVIEW_RECEIPT: undefined;
  SIGNATURE: { file?: { uri: string } } | undefined;
  CHANGE_THEME_RECEIPT: { currentTheme?: ReceiptTheme };
};

export const SalesReceiptNavigator = makeStack<SalesReceiptRoutes>({
  SALES_RECEIPT: {
    screen: screen(() => import('@/modules/settings/receipt/SalesReceipt'), 'SalesReceipt'),
    header: 'form',
    title: 'salesReceipt',
  },
  PREVIEW_RECEIPT: {
    screen: screen(() => import('@/modules/settings/receipt/PreviewTheme'), 'PreviewTheme'),
    header: 'form',
    title: 'modSalesReceipt.receiptDesign',
  },
  SIGNATURE: {
    screen: screen(() => import('@/modules/settings/receipt/Signature'), 'Signature'),
    header: 'form',
    title: 'modSalesReceipt.signature',
  },
  CHANGE_THEME_RECEIPT: {
    screen: screen(() => import('@/modules/settings/receipt/ChangeTheme'), 'ChangeTheme'),
    header: 'form',
    title: 'modSalesReceipt.receiptDesign',
  },
});
