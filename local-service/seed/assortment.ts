/** A template from which the seed generates related products. */
export type Family = {
  /** "Parent > Group", or the group alone. */
  group: string;
  /** The image: a key of `SHAPES` in files/goods.ts. */
  kind: string;
  hue: number;
  names: string;
  /** Each name is combined with each of these to make a product. */
  sorts?: string;
  /** Variant options, such as "Ukuran: S, M, L". */
  options?: string;
  price: [number, number];
  unit?: string;
  /** Made to order, so inventory is not tracked. */
  fresh?: boolean;
};

const COFFEE_SIZES = 'Ukuran: Reguler, Besar';

const cafe: Family[] = [
  {
    group: 'Minuman > Kopi Panas',
    kind: 'cup',
    hue: 18,
    fresh: true,
    price: [18000, 42000],
    options: COFFEE_SIZES,
    names:
      'Espresso, Americano, Cappuccino, Cafe Latte, Flat White, Mocha, Macchiato, Piccolo, Cortado, Long Black, Kopi Tubruk, Kopi Susu, Affogato, Vienna',
    sorts: 'House Blend, Gayo, Toraja, Kintamani, Kerinci, Bajawa, Ijen',
  },
  {
    group: 'Minuman > Kopi Dingin',
    kind: 'glass',
    hue: 28,
    fresh: true,
    price: [20000, 45000],
    options: COFFEE_SIZES,
    names:
      'Es Kopi Susu, Es Americano, Es Latte, Cold Brew, Kopi Lemon, Es Kopi Pandan, Es Kopi Klepon, Es Kopi Kelapa, Es Mocha, Es Kopi Avokad, Es Kopi Karamel, Es Kopi Hazelnut',
    sorts: 'Gula Aren, Oat, Creamy, Tanpa Gula, Ekstra Shot, Kelapa, Soda',
  },
  {
    group: 'Minuman > Teh',
    kind: 'cup',
    hue: 42,
    fresh: true,
    price: [12000, 28000],
    names:
      'Teh Melati, Teh Hijau, Teh Tarik, Teh Lemon, Teh Leci, Teh Serai, Teh Rosella, Earl Grey, Chamomile, Teh Poci',
    sorts: 'Panas, Dingin, Madu, Susu, Soda',
  },
  {
    group: 'Minuman > Tanpa Kopi',
    kind: 'glass',
    hue: 95,
    fresh: true,
    price: [20000, 38000],
    names:
      'Matcha Latte, Cokelat, Red Velvet, Taro, Susu Kurma, Wedang Jahe, Charcoal Latte, Kunyit Asam, Yogurt Mangga, Yogurt Stroberi',
    sorts: 'Panas, Dingin, Blended, Oat',
  },
  {
    group: 'Minuman > Jus',
    kind: 'glass',
    hue: 12,
    fresh: true,
    price: [18000, 32000],
    names:
      'Jus Alpukat, Jus Mangga, Jus Jambu, Jus Jeruk, Jus Naga, Jus Sirsak, Jus Nanas, Jus Semangka, Jus Wortel, Jus Stroberi',
    sorts: 'Segar, Susu, Madu, Campur',
  },
  {
    group: 'Makanan > Roti',
    kind: 'bread',
    hue: 32,
    price: [12000, 38000],
    names:
      'Croissant, Pain au Chocolat, Roti Sobek, Sourdough, Baguette, Brioche, Bagel, Roti Kelapa, Roti Pisang, Ciabatta, Roti Gandum, Danish',
    sorts: 'Original, Keju, Cokelat, Abon, Almond',
  },
  {
    group: 'Makanan > Kue',
    kind: 'cake',
    hue: 340,
    price: [22000, 65000],
    names:
      'Cheesecake, Tiramisu, Opera, Black Forest, Lapis Legit, Brownies, Carrot Cake, Lemon Tart, Bolu Pandan, Red Velvet Cake, Klepon Cake, Pie Susu',
    sorts: 'Potong, Mini, Utuh, Kotak Hadiah',
  },
  {
    group: 'Makanan > Donat',
    kind: 'donut',
    hue: 325,
    price: [9000, 18000],
    names:
      'Donat Gula, Donat Cokelat, Donat Matcha, Donat Stroberi, Donat Kopi, Donat Keju, Donat Kacang, Donat Kentang',
    sorts: 'Satuan, Isi Tiga, Isi Enam',
  },
  {
    group: 'Makanan > Makanan Utama',
    kind: 'plate',
    hue: 22,
    fresh: true,
    price: [28000, 68000],
    names:
      'Nasi Goreng Kampung, Nasi Goreng Seafood, Nasi Ayam Geprek, Nasi Ayam Sambal Matah, Nasi Rendang, Nasi Liwet, Ayam Betutu, Sate Lilit, Spaghetti Aglio Olio, Spaghetti Bolognese, Fish & Chips, Chicken Katsu, Beef Burger, Club Sandwich, Salad Caesar, Ikan Dabu-dabu',
    sorts: 'Biasa, Pedas, Jumbo',
  },
  {
    group: 'Makanan > Mi dan Sup',
    kind: 'bowl',
    hue: 8,
    fresh: true,
    price: [24000, 52000],
    names:
      'Mi Godog, Mi Ayam, Soto Ayam, Soto Betawi, Sop Buntut, Laksa, Bakso Sapi, Rawon, Tongseng, Tom Yum',
    sorts: 'Biasa, Pedas, Lengkap, Jumbo',
  },
  {
    group: 'Makanan > Camilan',
    kind: 'plate',
    hue: 38,
    fresh: true,
    price: [15000, 35000],
    names:
      'Pisang Goreng, Singkong Keju, Kentang Goreng, Tahu Walik, Cireng, Risoles, Lumpia, Sayap Ayam, Onion Ring, Tempe Mendoan',
    sorts: 'Porsi, Pedas, Berbagi',
  },
  {
    group: 'Biji Kopi',
    kind: 'bag',
    hue: 158,
    unit: 'PAK',
    price: [75000, 240000],
    names:
      'Aceh Gayo, Mandailing, Lintong, Kerinci, Java Preanger, Ijen, Bali Kintamani, Flores Bajawa, Toraja Sapan, Enrekang, Wamena, Bengkulu',
    sorts: 'Natural 200 g, Honey 200 g, Washed 200 g, Natural 500 g, Natural 1 kg, Honey 1 kg, Washed 1 kg',
  },
  {
    group: 'Kopi Seduh Praktis',
    kind: 'box',
    hue: 30,
    unit: 'BOX',
    price: [45000, 110000],
    names:
      'Drip Bag Gayo, Drip Bag Toraja, Drip Bag Kintamani, Drip Bag Bajawa, Kopi Bubuk Robusta, Kopi Bubuk Arabika, Kopi Celup, Kapsul Espresso',
    sorts: 'Isi 5, Isi 10, Isi 20, Isi 50',
  },
  {
    group: 'Bahan Baku',
    kind: 'bottle',
    hue: 48,
    unit: 'BTL',
    price: [38000, 135000],
    names:
      'Sirup Vanila, Sirup Karamel, Sirup Hazelnut, Sirup Pandan, Sirup Gula Aren, Sirup Leci, Sirup Pisang, Sirup Mint, Susu UHT, Susu Oat, Susu Almond, Saus Cokelat',
    sorts: '250 ml, 750 ml, 1 L, 5 L',
  },
  {
    group: 'Cendera Mata',
    kind: 'mug',
    hue: 205,
    price: [65000, 185000],
    names: 'Mug Senja, Mug Enamel, Mug Batik, Tumbler Baja, Tumbler Bambu, Gelas Lipat',
    sorts: 'Biru, Merah, Hitam, Krem, Hijau, Putih',
  },
  {
    group: 'Cendera Mata > Kaus',
    kind: 'shirt',
    hue: 215,
    price: [119000, 179000],
    options: 'Ukuran: S, M, L, XL | Warna: Merah, Biru',
    names: 'Kaus Senja, Kaus Barista, Kaus Pagi Kopi, Kaus Ngopi Dulu',
  },
  {
    group: 'Alat Seduh',
    kind: 'tool',
    hue: 260,
    price: [55000, 850000],
    names:
      'Dripper V60, Server Kaca, Ketel Leher Angsa, Gilingan Tangan, Timbangan Digital, French Press, Moka Pot, Filter Kertas, Milk Jug, Tamper, Aeropress, Sikat Grinder',
    sorts: 'Standar, Premium, Profesional',
  },
];

const grocery: Family[] = [
  {
    group: 'Sembako',
    kind: 'bag',
    hue: 48,
    unit: 'PAK',
    price: [12000, 78000],
    names: 'Beras Pandan, Beras Rojolele, Gula Pasir, Tepung Terigu, Garam, Kacang Hijau',
    sorts: '1 kg, 5 kg',
  },
  {
    group: 'Minuman',
    kind: 'bottle',
    hue: 195,
    unit: 'BTL',
    price: [3500, 28000],
    names: 'Air Mineral, Teh Botol, Sirup Jeruk, Kopi Botol, Susu Kedelai',
    sorts: 'Kecil, Besar',
  },
  {
    group: 'Bumbu',
    kind: 'jar',
    hue: 15,
    price: [6000, 34000],
    names: 'Sambal Terasi, Kecap Manis, Saus Tomat, Madu Hutan, Selai Kacang, Abon Sapi',
    sorts: 'Kecil, Besar',
  },
  {
    group: 'Buah',
    kind: 'fruit',
    hue: 5,
    unit: 'KG',
    price: [18000, 65000],
    names: 'Apel Malang, Jeruk Medan, Mangga Harum Manis, Salak Pondoh, Alpukat Mentega',
  },
];
const fashion: Family[] = [
  {
    group: 'Batik',
    kind: 'cloth',
    hue: 25,
    price: [145000, 690000],
    names: 'Kain Parang, Kain Kawung, Kain Mega Mendung, Kain Truntum, Kain Sogan',
    sorts: 'Cap, Tulis, Kombinasi',
  },
  {
    group: 'Pakaian',
    kind: 'shirt',
    hue: 280,
    price: [95000, 340000],
    options: 'Ukuran: S, M, L, XL',
    names: 'Kemeja Batik, Kemeja Polos, Kaus Lengan Panjang, Blus Katun, Tunik',
    sorts: 'Pria, Wanita',
  },
  {
    group: 'Alas Kaki',
    kind: 'shoe',
    hue: 225,
    price: [165000, 540000],
    options: 'Ukuran: 38, 39, 40, 41, 42',
    names: 'Sepatu Kanvas, Sepatu Lari, Sepatu Kerja, Sandal Kulit',
    sorts: 'Hitam, Cokelat',
  },
];
const toys: Family[] = [
  {
    group: 'Boneka',
    kind: 'toy',
    hue: 30,
    price: [45000, 260000],
    names: 'Boneka Beruang, Boneka Kelinci, Boneka Gajah, Boneka Panda',
    sorts: 'Kecil, Sedang, Besar',
  },
  {
    group: 'Permainan',
    kind: 'box',
    hue: 130,
    price: [35000, 320000],
    names: 'Balok Kayu, Puzzle Nusantara, Congklak, Ular Tangga, Layang-layang, Kereta Kayu',
  },
];
const bakery: Family[] = [
  {
    group: 'Roti Manis',
    kind: 'bread',
    hue: 32,
    price: [7000, 24000],
    names: 'Roti Cokelat, Roti Keju, Roti Srikaya, Roti Kacang Merah, Roti Abon, Roti Sosis, Roti Pisang',
    sorts: 'Satuan, Isi Lima',
  },
  {
    group: 'Kue',
    kind: 'cake',
    hue: 345,
    price: [18000, 285000],
    names: 'Bolu Gulung, Lapis Surabaya, Tart Buah, Brownies Kukus, Chiffon Pandan',
    sorts: 'Potong, Utuh',
  },
  {
    group: 'Donat',
    kind: 'donut',
    hue: 320,
    price: [6500, 15000],
    names: 'Donat Gula, Donat Cokelat, Donat Keju, Donat Matcha, Donat Tiramisu',
  },
  {
    group: 'Bahan Baku',
    kind: 'bag',
    hue: 45,
    unit: 'KG',
    price: [14000, 95000],
    names: 'Adonan Beku, Tepung Premiks, Isian Cokelat, Isian Srikaya, Mentega Roti',
  },
];
const books: Family[] = [
  {
    group: 'Buku',
    kind: 'book',
    hue: 205,
    price: [45000, 185000],
    names: 'Novel Sejarah, Cerita Anak, Kumpulan Puisi, Buku Masak, Buku Usaha, Atlas, Kamus',
    sorts: 'Sampul Lunak, Sampul Keras',
  },
  {
    group: 'Alat Tulis',
    kind: 'pencil',
    hue: 10,
    price: [3000, 48000],
    names: 'Pensil, Pulpen Gel, Spidol, Krayon, Penghapus, Penggaris',
    sorts: 'Satuan, Set',
  },
];
const pharmacy: Family[] = [
  {
    group: 'Vitamin',
    kind: 'pill',
    hue: 140,
    price: [18000, 125000],
    names: 'Vitamin C, Vitamin D, Multivitamin, Zat Besi, Minyak Ikan, Probiotik',
    sorts: 'Strip, Botol',
  },
  {
    group: 'Perawatan',
    kind: 'tube',
    hue: 190,
    price: [14000, 88000],
    names: 'Pasta Gigi, Krim Tangan, Salep Kulit, Tabir Surya, Sabun Muka',
  },
  {
    group: 'Herbal',
    kind: 'jar',
    hue: 70,
    price: [16000, 72000],
    names: 'Jahe Merah, Temulawak, Kunyit Madu, Daun Kelor',
  },
];
const garden: Family[] = [
  {
    group: 'Tanaman Hias',
    kind: 'plant',
    hue: 18,
    price: [25000, 380000],
    names: 'Monstera, Aglaonema, Sansevieria, Calathea, Kaktus, Anggrek Bulan, Pakis, Sirih Gading',
    sorts: 'Kecil, Besar',
  },
  {
    group: 'Perlengkapan',
    kind: 'tool',
    hue: 100,
    price: [12000, 145000],
    names: 'Sekop Mini, Gunting Dahan, Semprotan, Garpu Tanah',
  },
];
const garage: Family[] = [
  {
    group: 'Ban',
    kind: 'tyre',
    hue: 200,
    price: [165000, 620000],
    names: 'Ban Depan, Ban Belakang, Ban Tubeless',
    sorts: '70/90, 80/90, 90/80',
  },
  {
    group: 'Oli',
    kind: 'bottle',
    hue: 45,
    price: [42000, 145000],
    unit: 'BTL',
    names: 'Oli Matik, Oli Bebek, Oli Sport, Oli Gardan',
    sorts: '0,8 L, 1 L',
  },
  {
    group: 'Suku Cadang',
    kind: 'tool',
    hue: 220,
    price: [18000, 340000],
    names: 'Kampas Rem, Busi, Rantai, Aki, Filter Udara, Bohlam',
  },
];
const beauty: Family[] = [
  {
    group: 'Perawatan Rambut',
    kind: 'bottle',
    hue: 300,
    price: [38000, 190000],
    names: 'Sampo, Kondisioner, Masker Rambut, Serum Rambut',
    sorts: 'Kering, Berminyak, Normal',
  },
  {
    group: 'Perawatan Kulit',
    kind: 'tube',
    hue: 330,
    price: [45000, 260000],
    names: 'Pelembap, Lulur, Masker Wajah, Tabir Surya, Krim Malam',
  },
];

const BY_TRADE: Record<number, Family[]> = {
  1: cafe.filter((family) => family.group.startsWith('Makanan >')),
  2: grocery,
  3: fashion,
  4: toys,
  5: bakery,
  6: books,
  7: cafe,
  8: pharmacy,
  9: garden,
  10: garage,
  11: beauty,
};

export const familiesOf = (businessType: number): Family[] => BY_TRADE[businessType] ?? grocery;
