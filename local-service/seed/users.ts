import type { ContactPerson, UserRecord } from '@/state/records';
import type { DomainSeed } from '../engine/database';
import type { Row, Typed } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';

export const PASSWORD = 'rahasia123';

export const ACCOUNTS = [
  { email: 'owner@zemtak.test', name: 'Dewi Lestari', about: 'owner of most of the 18 stores' },
  { email: 'staff@zemtak.test', name: 'Budi Santoso', about: 'staff member with a few rights in one store' },
  { email: 'kasir@zemtak.test', name: 'Rina Kurniawati', about: 'POS staff, may not use this app' },
];

export const newUser = (fields: Row): Typed<Omit<UserRecord, 'id'>> => ({
  photo: `${OWN_ORIGIN}/pictures/person/${encodeURIComponent(fields.name ?? '')}.svg`,
  password: PASSWORD,
  phone: '+6281234567890',
  mobile: '+6281234567890',
  otp: { status: 1 },
  // Despite the name, 1 means that the e-mail is not verified yet.
  verified: 0,
  tenant_id: '',
  master_partner: null,
  data_sensitive: {},
  ...fields,
});

export const users: DomainSeed = {
  shared: {
    user: () => ACCOUNTS.map(({ email, name }, index) => newUser({ id: index + 1, email, name })),
    session: () => [],
    contactperson: (): Typed<ContactPerson>[] => [
      {
        id: 1,
        name: 'Layanan Zemtak',
        phone3: '+622150001234',
        link_wa: 'https://wa.me/622150001234',
        email: 'bantuan@zemtak.test',
      },
    ],
    'partner/code': () => [
      { id: 'KAWAN10', code: 'KAWAN10', name: 'Kawan Usaha Mandiri' },
      { id: 'TEMAN', code: 'TEMAN', name: 'Andi Wijaya' },
    ],
  },
};
