export const modAttend = {
  endTime: '结束时间',
  exportAttendance: '导出考勤',
  lookupFailed: '无法查询该位置。',
  noShift: '暂无班次，请在“考勤”中添加。',
  noStaff: '此处暂无员工，请在“考勤”的“员工”标签页中添加。',
  ownSerial: '每台设备都需要有自己的序列号',
  startTime: '开始时间',
};
