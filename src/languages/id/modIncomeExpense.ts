export const modIncomeExpense = {
  changeExpense: 'Ubah pengeluaran',
  changeIncome: 'Ubah pemasukan',
  confirmDeleteExpenseTrans: 'Hapus pengeluaran ini?',
  confirmDeleteIncomeTrans: 'Hapus pemasukan ini?',
  deleteExpense: 'Hapus pengeluaran',
  deleteIncome: 'Hapus pemasukan',
  descFixOpex: 'untuk biaya rutin yang tetap setiap bulan, seperti sewa dan gaji.',
  descHPP: 'untuk biaya produk yang Anda jual, seperti bahan baku dan kemasan.',
  descOther: 'untuk pengeluaran selain itu.',
  newType: 'Ditambahkan sebagai jenis baru saat disimpan',
  transNo: 'Nomor transaksi',
  typeExpense: 'Jenis pengeluaran',
};
