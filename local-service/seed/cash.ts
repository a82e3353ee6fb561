/*
 * Seeds a store's cash book with 45 days of income and expense entries. One list of types feeds
 * both tables: it becomes the type rows, and each entry then draws a type from it by position.
 * Staff rows must be available first, since each entry names one of the first three.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate } from '../engine/dates';

/** Income and expense types, each with its maximum amount. */
const TYPES: [name: string, type: 'I' | 'E', most: number, notes: string[]][] = [
  ['Penjualan lain', 'I', 350_000, ['Kardus bekas', 'Minyak jelantah', '']],
  ['Sewa tempat', 'I', 500_000, ['Rak titip jual', 'Acara komunitas']],
  ['Listrik & air', 'E', 900_000, ['Token listrik', 'Air galon']],
  ['Belanja harian', 'E', 250_000, ['Es batu', 'Gas 12 kg', 'Tisu dan kantong', '']],
  ['Gaji harian', 'E', 450_000, ['Tenaga tambahan akhir pekan']],
  ['Transportasi', 'E', 120_000, ['Bensin antar pesanan', 'Parkir', '']],
  ['Perbaikan', 'E', 750_000, ['Servis mesin kopi', 'Ganti lampu']],
];

/**
 * Counted with today included: the first day is 44 days back and the last is `now`.
 */
const DAYS = 45;

export const cash: DomainSeed = {
  store: {
    // Must keep the order of `TYPES`, because entries look up their type id by the same index.
    inextranstype: () => TYPES.map(([name, type]) => ({ name, type })),
    inextrans: ({ rows, random, now }) => {
      const people = rows('staff').slice(0, 3);
      const days = Array.from({ length: DAYS }, (_, index) => toDate(addDays(now, index + 1 - DAYS)));
      // Drops up to two of the earliest times, so a day has two to four entries, oldest first.
      const moments = days.flatMap((day) =>
        ['08:15', '10:40', '13:05', '17:30'].slice(random.between(0, 2)).map((time) => `${day} ${time}:00`),
      );
      return moments.map((trans_date, index) => {
        const place = random.between(0, TYPES.length - 1);
        const [, type, most, notes] = TYPES[place]!;
        const person = random.pick(people);
        return {
          trans_no: `KAS-${1001 + index}`,
          trans_type_id: rows('inextranstype')[place]!.id,
          type,
          trans_date,
          amount: random.between(4, most / 5000) * 5000,
          notes: random.pick(notes),
          user_id: person.id,
          user_name: person.name,
          franchisor_budgeting_type_id: type === 'E' ? random.pick(['O', 'H', 'L']) : null,
          attachment: [],
        };
      });
    },
  },
};
