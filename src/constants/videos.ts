/** Help centre videos: their ids on the video platform, yet to be filled in, and their untranslated titles. */
export const VideoHelp = [
  { id: 'ZmtkBantu01', title: 'Clear App Data Cache PC' },
  { id: 'ZmtkBantu02', title: 'Tidak Ada Otoritas Akses' },
  { id: 'ZmtkBantu03', title: 'Error CSV Windows' },
  { id: 'ZmtkBantu04', title: 'Transaksi Tidak Ter-Upload' },
  { id: 'ZmtkBantu05', title: 'Backdate Transaksi Penjualan Back Office' },
];

export const VideoTutorial = [
  { id: 'ZmtkPandu01', title: 'Mulai Memakai Zemtak Office' },
  { id: 'ZmtkPandu02', title: 'Menambah Produk dan Varian' },
  { id: 'ZmtkPandu03', title: 'Mencatat Stok Masuk dan Stok Opname' },
  { id: 'ZmtkPandu04', title: 'Mengelola Staf dan Hak Akses' },
  { id: 'ZmtkPandu05', title: 'Membaca Laporan Penjualan' },
  { id: 'ZmtkPandu06', title: 'Mengaktifkan Pesanan Online' },
];
