import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Titled } from './params';

export type ReportFranchisorRoutes = {
  DETAIL_REPORT_FRANCHISOR_SCREEN: Titled & { date: string; dataOutlet: Fields };
  EDIT_REPORT_FRANCHISOR_SCREEN: Titled & { dataOutlet: Fields };
};

/** The budget reports of the outlets. */
export const ReportFranchisorNavigator = makeStack<ReportFranchisorRoutes>({
  DETAIL_REPORT_FRANCHISOR_SCREEN: { screen: later, header: 'detail' },
  EDIT_REPORT_FRANCHISOR_SCREEN: { screen: later, header: 'detail' },
});
