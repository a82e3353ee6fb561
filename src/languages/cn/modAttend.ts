import type { modAttend as Source } from '../en/modAttend';

export const modAttend: typeof Source = {
  endTime: '结束时间',
  exportAttendance: '导出考勤',
  lookupFailed: '无法查询该位置。',
  startTime: '开始时间',
};
