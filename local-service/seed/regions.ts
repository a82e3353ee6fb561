import { countries } from '../../src/languages/countries/en';
import type { DomainSeed } from '../engine/database';
import type { Row } from '../engine/types';

const PROVINCES: Record<string, string> = {
  Aceh: 'Banda Aceh, Lhokseumawe, Langsa, Sabang',
  'Sumatera Utara': 'Medan, Binjai, Pematangsiantar, Deli Serdang',
  'Sumatera Barat': 'Padang, Bukittinggi, Payakumbuh',
  Riau: 'Pekanbaru, Dumai, Kampar',
  'Kepulauan Riau': 'Batam, Tanjungpinang, Bintan',
  Jambi: 'Jambi, Sungai Penuh',
  'Sumatera Selatan': 'Palembang, Lubuklinggau, Prabumulih',
  'Bangka Belitung': 'Pangkalpinang, Belitung',
  Bengkulu: 'Bengkulu, Rejang Lebong',
  Lampung: 'Bandar Lampung, Metro, Lampung Selatan',
  'DKI Jakarta':
    'Jakarta Pusat, Jakarta Utara, Jakarta Barat, Jakarta Selatan, Jakarta Timur, Kepulauan Seribu',
  Banten: 'Tangerang, Tangerang Selatan, Serang, Cilegon',
  'Jawa Barat': 'Bandung, Bogor, Bekasi, Depok, Cirebon, Sukabumi, Cimahi, Tasikmalaya, Karawang',
  'Jawa Tengah': 'Semarang, Surakarta, Magelang, Pekalongan, Tegal, Salatiga, Kudus',
  'DI Yogyakarta': 'Yogyakarta, Sleman, Bantul, Gunungkidul, Kulon Progo',
  'Jawa Timur': 'Surabaya, Malang, Sidoarjo, Kediri, Madiun, Batu, Gresik, Jember',
  Bali: 'Denpasar, Badung, Gianyar, Buleleng, Tabanan',
  'Nusa Tenggara Barat': 'Mataram, Bima, Lombok Barat',
  'Nusa Tenggara Timur': 'Kupang, Manggarai Barat, Ende',
  'Kalimantan Barat': 'Pontianak, Singkawang',
  'Kalimantan Tengah': 'Palangka Raya, Kotawaringin Barat',
  'Kalimantan Selatan': 'Banjarmasin, Banjarbaru',
  'Kalimantan Timur': 'Balikpapan, Samarinda, Bontang',
  'Kalimantan Utara': 'Tarakan, Nunukan',
  'Sulawesi Utara': 'Manado, Bitung, Tomohon',
  Gorontalo: 'Gorontalo',
  'Sulawesi Tengah': 'Palu, Poso',
  'Sulawesi Barat': 'Mamuju',
  'Sulawesi Selatan': 'Makassar, Parepare, Gowa, Maros',
  'Sulawesi Tenggara': 'Kendari, Baubau',
  Maluku: 'Ambon, Tual',
  'Maluku Utara': 'Ternate, Tidore Kepulauan',
  Papua: 'Jayapura, Merauke, Mimika',
  'Papua Barat': 'Manokwari, Sorong',
};

const DISTRICTS: Record<string, string> = {
  'Jakarta Selatan':
    'Cilandak, Jagakarsa, Kebayoran Baru, Kebayoran Lama, Mampang Prapatan, Pancoran, Pasar Minggu, Pesanggrahan, Setiabudi, Tebet',
  'Jakarta Pusat': 'Cempaka Putih, Gambir, Johar Baru, Kemayoran, Menteng, Sawah Besar, Senen, Tanah Abang',
  Bandung: 'Andir, Antapani, Bandung Wetan, Buahbatu, Cicendo, Coblong, Lengkong, Regol, Sukajadi, Sukasari',
  Yogyakarta: 'Danurejan, Gondokusuman, Gondomanan, Jetis, Kotagede, Kraton, Mergangsan, Umbulharjo',
  Surabaya: 'Genteng, Gubeng, Mulyorejo, Rungkut, Sawahan, Sukolilo, Tegalsari, Wonokromo',
  Denpasar: 'Denpasar Barat, Denpasar Selatan, Denpasar Timur, Denpasar Utara',
  Semarang: 'Banyumanik, Candisari, Gajahmungkur, Pedurungan, Semarang Tengah, Tembalang',
};

/** Enough for a second page. They come last in their tables, so the ids of the others stay as they are. */
const MORE_CITIES: Record<string, string> = {
  'Jawa Barat':
    'Bandung Barat, Banjar, Ciamis, Cianjur, Garut, Indramayu, Kuningan, Majalengka, Pangandaran, Purwakarta, Subang, Sumedang',
};
const MORE_DISTRICTS: Record<string, string> = {
  Bandung:
    'Arcamanik, Astanaanyar, Babakan Ciparay, Bandung Kidul, Bandung Kulon, Batununggal, Bojongloa Kaler, Bojongloa Kidul, Cibeunying Kaler, Cibeunying Kidul, Cibiru, Cidadap, Cinambo, Gedebage, Kiaracondong, Mandalajati, Panyileukan, Rancasari, Sumur Bandung, Ujungberung',
};

const states: Row[] = Object.keys(PROVINCES).map((name, index) => ({
  id: index + 1,
  name,
  country_id: 'ID',
}));

const cities: Row[] = [PROVINCES, MORE_CITIES]
  .flatMap((table) =>
    states.flatMap(({ id, name }) => table[name]?.split(', ').map((city) => ({ city, state_id: id })) ?? []),
  )
  .map((city, index) => ({
    id: index + 1,
    name: city.city,
    ...city,
    state_name: states[city.state_id - 1]!.name,
  }));

const districts: Row[] = cities
  .flatMap((city) =>
    (
      DISTRICTS[city.city] ??
      ['Barat', 'Kota', 'Selatan', 'Tengah', 'Timur', 'Utara']
        .map((side) => `${city.city} ${side}`)
        .join(', ')
    )
      .split(', ')
      .map((name) => ({ name, city_id: city.id })),
  )
  .concat(
    cities.flatMap(
      ({ id, city }) => MORE_DISTRICTS[city]?.split(', ').map((name) => ({ name, city_id: id })) ?? [],
    ),
  )
  .map((district, index) => ({ id: index + 1, ...district, postal_code: String(10110 + index * 10) }));

export function placeIn(cityName: string, districtIndex = 0): Row {
  const city = cities.find((row) => row.city === cityName)!;
  const near = districts.filter((row) => row.city_id === city.id);
  const district = near[districtIndex % near.length]!;
  return {
    country_id: 'ID',
    country_name: 'Indonesia',
    state_id: city.state_id,
    state_name: city.state_name,
    city_id: city.id,
    city_name: city.city,
    subdistrict_id: district.id,
    subdistrict_name: district.name,
    postal_code: district.postal_code,
  };
}

const copy = (rows: Row[]) => rows.map((row) => ({ ...row }));

export const regions: DomainSeed = {
  shared: {
    country: () => Object.entries(countries).map(([id, name]) => ({ id, name })),
    state: () => copy(states),
    city: () => copy(cities),
    district: () => copy(districts),
  },
};
