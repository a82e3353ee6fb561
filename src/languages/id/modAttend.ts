export const modAttend = {
  endTime: 'Jam selesai',
  exportAttendance: 'Ekspor absensi',
  lookupFailed: 'Lokasi ini gagal dicari.',
  noShift: 'Belum ada shift. Tambahkan di menu Absensi.',
  noStaff: 'Belum ada staf di sini. Tambahkan di tab Staf pada halaman Absensi.',
  ownSerial: 'Setiap perangkat harus punya nomor seri sendiri',
  startTime: 'Jam mulai',
};
