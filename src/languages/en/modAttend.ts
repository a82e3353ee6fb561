export const modAttend = {
  endTime: 'End time',
  exportAttendance: 'Export attendance',
  startTime: 'Start time',
};
