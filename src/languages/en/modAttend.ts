export const modAttend = {
  endTime: 'End time',
  exportAttendance: 'Export attendance',
  lookupFailed: 'This location could not be looked up.',
  noShift: 'No shifts yet. Add one under Attendance.',
  noStaff: 'No staff here yet. Add them on the Staff tab of Attendance.',
  ownSerial: 'Each device needs a serial number of its own',
  startTime: 'Start time',
};
