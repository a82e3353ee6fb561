export const modDashboard = {
  noChartData: 'Belum ada data untuk ditampilkan',
  previousSale: 'Penjualan sebelumnya',
  productsSold: 'Produk terjual',
  profitGross: 'Laba kotor',
  receipt: 'Pembayaran diterima',
  salesGross: 'Penjualan kotor',
  salesSource: 'Sumber penjualan',
  topGroupProduct: 'Kategori terlaris',
  totalSales: 'Total penjualan',
  overviewStore: 'Ringkasan toko',
};
