import type { modAttend as Source } from '../en/modAttend';

export const modAttend: typeof Source = {
  endTime: 'Jam selesai',
  exportAttendance: 'Ekspor absensi',
  lookupFailed: 'Lokasi ini gagal dicari.',
  startTime: 'Jam mulai',
};
