export const modPartner = {
  alrDisbursed: 'Sudah cair',
  makeSurePass: 'Pastikan data sesuai dengan buku tabungan Anda.',
  registeredOn: 'Terdaftar pada',
  successJoinPartner: 'Selamat! Anda sudah menjadi partner.',
  totalComm: 'Total komisi',
  unDisbursed: 'Belum cair',
  partnerDet: 'Detail partner',
  shareWA: 'Yuk, kelola usaha pakai Zemtak POS. Daftar di sini: ',
  yourPartnerID: 'ID partner Anda',
};
