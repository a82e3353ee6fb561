export const modAttend = {
  endTime: 'End time',
  exportAttendance: 'Export attendance',
  lookupFailed: 'This location could not be looked up.',
  startTime: 'Start time',
};
