/*
 * Defines the stack for a franchisor's outlet reports, with titles supplied by the caller.
 */
import type { OutletReportRow } from '@/actions/franchisor';
import type { DateRangeValue } from '@/components/inputs/periods';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Titled } from './params';

export type ReportFranchisorRoutes = {
  DETAIL_REPORT_FRANCHISOR_SCREEN: Titled & { date: DateRangeValue; dataOutlet: OutletReportRow };
  /**
   * Needs no date range, unlike the detail route. Its screen comes from the same OutletTerms
   * module that the outlet edit route uses, so changes to that module affect both stacks.
   */
  EDIT_REPORT_FRANCHISOR_SCREEN: Titled & { dataOutlet: OutletReportRow };
};

export const ReportFranchisorNavigator = makeStack<ReportFranchisorRoutes>({
  DETAIL_REPORT_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/reports/ReportFranchisorDetail'),
      'ReportFranchisorDetail',
    ),
    header: 'detail',
  },
  EDIT_REPORT_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/franchise/outlets/OutletTerms'), 'ReportFranchisorEdit'),
    header: 'detail',
  },
});
