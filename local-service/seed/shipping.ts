import type { DomainSeed } from '../engine/database';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';

/** [name, provider, services]. Custom couriers carry their own rates. */
const CATALOGUE: [string, 'zemtak' | 'shipper', string][] = [
  ['JNE', 'zemtak', 'REG, YES, OKE'],
  ['J&T Express', 'zemtak', 'EZ'],
  ['SiCepat', 'zemtak', 'REG, BEST, GOKIL'],
  ['Pos Indonesia', 'zemtak', 'Kilat, Express'],
  ['TIKI', 'zemtak', 'REG, ONS'],
  ['AnterAja', 'shipper', 'Regular, Next Day, Same Day'],
  ['Ninja Xpress', 'shipper', 'Standard'],
  ['Lion Parcel', 'shipper', 'REGPACK, ONEPACK'],
  ['ID Express', 'shipper', 'Standard'],
];
const ABROAD = ['DHL Express', 'FedEx', 'EMS', 'Aramex'];

const logo = (name: string) => `${OWN_ORIGIN}/pictures/logo/kurir.svg?name=${encodeURIComponent(name)}`;

const option = ([name, courier_from, services]: (typeof CATALOGUE)[number], index: number): Row => ({
  id: index + 1,
  name,
  courier_from,
  auto: courier_from === 'shipper' ? 0 : 1,
  image_url: logo(name),
  photo_xs: logo(name),
  service: services
    .split(', ')
    .map((service, place) => ({ id: (index + 1) * 10 + place, name: service, type: service })),
});

/** The catalogue entry that stands for a custom courier. */
const ownKind = (id: string, name: string): Row => ({ id, name, courier_from: 'zemtak' });

const own = (courier_id: number, name: string, international: 0 | 1): Row => ({
  courier_id,
  name,
  is_custom: 1,
  international,
  auto: 1,
  image_url: logo(name),
  photo_xs: logo(name),
  courier_from: 'zemtak',
  service: [],
  service_selected: [],
  additional_fee: 0,
  service_types: '',
});

export const shipping: DomainSeed = {
  shared: {
    domesticcourier: () => [...CATALOGUE.map(option), ownKind('000', 'Kurir Sendiri')],
    internationalcourier: () => [
      ownKind('111', 'Kurir Sendiri'),
      ...ABROAD.map((name, index) => ({
        id: 101 + index,
        name,
        courier_from: 'zemtak',
        image_url: logo(name),
        photo_xs: logo(name),
      })),
    ],
    postalcourier: () => [
      ownKind('222', 'Kurir Sendiri'),
      ...['Kurir Kampung', 'Kurir Kota'].map((name, index) => ({
        id: 201 + index,
        name,
        courier_from: 'zemtak',
        image_url: logo(name),
        photo_xs: logo(name),
      })),
    ],
  },
  store: {
    shippingcourier: ({ db }) => {
      const taken = db
        .rows('domesticcourier')
        .filter((_, index) => [0, 2, 5].includes(index))
        .map(({ id, ...row }) => ({
          ...row,
          courier_id: id,
          international: 0,
          additional_fee: 0,
          service_types: row.service[0].type,
          service_selected: [{ courier_service_id: row.service[0].id }],
        }));
      return [...taken, own(301, 'Kurir Toko', 0), own(302, 'Kargo Laut', 1)];
    },
    postalcodecourier: () => [{ ...own(201, 'Kurir Kampung', 0), is_custom: 1 }],
    shippingrate: () => [
      {
        courier_id: 301,
        state_id: 11,
        city_id: 33,
        tariff: 12000,
        weight_from: 0,
        weight_to: 5,
        etd_days: 1,
        unit_weight: 'kg',
      },
      {
        courier_id: 301,
        state_id: 13,
        city_id: null,
        tariff: 20000,
        weight_from: 0,
        weight_to: 5,
        etd_days: 2,
        unit_weight: 'kg',
      },
      {
        courier_id: 302,
        country_id: 'SG',
        tariff: 150000,
        weight_from: 0,
        weight_to: 10,
        etd_days: 7,
        unit_weight: 'kg',
      },
      {
        courier_id: 201,
        postal_code: '12050',
        tariff: 9000,
        weight_from: 0,
        weight_to: 3,
        etd_days: 1,
        unit_weight: 'kg',
      },
    ],
  },
  settings: () => ({
    freeShipping: { enabled: 0, minimum_amount: 250_000, max_discount: 20_000 },
  }),
};
