export const franchisor = {
  cancelledOrders: 'Transaksi dibatalkan',
  confirmChange:
    'Sudah ada perubahan ketentuan yang menunggu bulan depan. Menyimpan akan menggantikannya. Lanjutkan?',
  downloadReports: 'Unduh laporan',
  freezeOutlet: 'Bekukan outlet ini',
  highestSales: 'Penjualan outlet tertinggi',
  lowestSales: 'Penjualan outlet terendah',
  salesPerOutlet: 'Penjualan per outlet',
  stockOfOutlets: 'Pergerakan stok outlet',
  transactionsPerOutlet: 'Transaksi per outlet',
  changeWaits: 'Grafik menunjukkan pembagian yang berlaku. Pembagian di bawah berlaku mulai bulan depan.',
  cities: 'kota',
};
