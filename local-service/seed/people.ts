/*
 * Makes up names, phone numbers, street addresses and e-mail addresses from fixed word lists.
 * Three of the helpers draw from the caller's random source, so the order in which they are called
 * decides what later draws give, while an e-mail address follows from the name alone.
 */
import type { Random } from '../engine/random';

const FIRST =
  'Adi Agus Anisa Ayu Bagus Bambang Bayu Budi Citra Dewi Dian Dimas Dwi Eka Fajar Fitri Galih Gita Hendra Indah Intan Joko Kartika Laras Lestari Made Maya Nadia Nanda Nur Putri Rahma Rani Ratna Reza Rina Rizky Sari Sinta Siti Surya Tari Taufik Teguh Tono Umar Vina Wahyu Wulan Yoga Yuni Zahra'.split(
    ' ',
  );
const LAST =
  'Anggraini Firmansyah Gunawan Handayani Hartono Hidayat Iskandar Kurniawan Kusuma Lubis Maharani Mulyani Nasution Nugroho Permata Pertiwi Prasetyo Pratama Purnomo Putra Rahayu Ramadhan Saputra Setiawan Siregar Situmorang Suharto Sulistyo Susanto Syahputra Utami Wibowo Wijaya Wulandari Yuliana'.split(
    ' ',
  );
const STREETS =
  'Jl. Melati, Jl. Kenanga, Jl. Diponegoro, Jl. Sudirman, Jl. Gatot Subroto, Jl. Ahmad Yani, Jl. Pahlawan, Jl. Merdeka, Jl. Cendana, Jl. Anggrek, Jl. Veteran, Jl. Kartini, Gang Mawar, Jl. Teuku Umar'.split(
    ', ',
  );

export const personName = (random: Random) => `${random.pick(FIRST)} ${random.pick(LAST)}`;
export const phoneNumber = (random: Random) =>
  `+628${random.pick(['11', '12', '13', '21', '52', '57', '78', '95'])}${random.between(1000000, 99999999)}`;
export const streetAddress = (random: Random) => `${random.pick(STREETS)} No. ${random.between(1, 180)}`;
export const emailOf = (name: string, host = 'contoh.test') =>
  `${name.toLowerCase().replace(/[^a-z]+/g, '.')}@${host}`;
