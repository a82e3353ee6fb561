import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_STORES_ACTION } from '@/actions/ServiceFacade';
import * as Kit from '@/components/SharedComponents';
import { formatWithLocale } from '@/utils';
import { Group } from './Part';
import { accept, noop } from './samples';

const LONG =
  'Toko Kelontong Sumber Rejeki Makmur Sentosa Abadi Cabang Kebayoran Lama Jakarta Selatan, sebelah kantor pos';

const units = [
  { value: 'Kopi susu gula aren', rightComponent: 'CUP' },
  { value: 'Kopi tubruk', rightComponent: 'CUP' },
  { value: LONG, rightComponent: 'KILOGRAM' },
  { value: 'Teh tarik', rightComponent: 'CUP' },
  { value: 'Air mineral', rightComponent: 'BOTOL' },
];

const countries = [
  { id: 'ID', value: 'Indonesia' },
  { id: 'MY', value: 'Malaysia' },
  { id: 'SG', value: 'Singapura' },
  { id: 'TH', value: 'Thailand' },
  { id: 'VN', value: 'Vietnam' },
  { id: 'PH', value: LONG },
];
const shops = [
  { id: 1, name: 'Kopi Kenangan Senja', logo: null },
  { id: 2, name: LONG, logo: null },
];

export const InputsShown = () => (
  <>
    <Texts />
    <Composed />
    <Phones />
    <Lists />
    <Switches />
    <Dates />
  </>
);

function Composed() {
  const [words, setWords] = useState(['Panas', 'Dingin']);
  const [share, setShare] = useState({ value: 10, isPercentage: true });
  return (
    <Group name="InputSearch, InputWords, ShareInput, SavedNumber, ScanTarget">
      <Kit.InputSearch iconAfter={{ name: 'filter', label: 'filter', onPress: noop, countNotif: true }} />
      <Kit.InputSearch rounded={false} value="kopi" suggestions={units} />
      <Kit.InputWords
        title="Varian"
        words={words}
        offered={['Hangat']}
        onAdd={(added) => setWords([...words, ...added])}
        onRemove={(place) => setWords(words.filter((_, at) => at !== place))}
      />
      <Kit.ShareInput
        title="Diskon"
        whole={50_000}
        {...share}
        onChange={(value) => setShare({ ...share, value })}
        onSwitch={(isPercentage) => setShare({ value: 0, isPercentage })}
      />
      <Kit.ScanTarget value={(code) => setWords([...words, code])}>
        <Kit.SavedNumber title="Harga grosir" currency value={18_500} record={units} onSave={accept} />
      </Kit.ScanTarget>
      <>
        <Kit.InputListItem value={LONG} right="KILOGRAM" selected />
        <Kit.Chips chosen={countries} />
      </>
    </Group>
  );
}

function Phones() {
  const [home, setHome] = useState('');
  const [abroad, setAbroad] = useState('+6591234567');
  return (
    <Group name="InputPhone">
      <Kit.InputPhone title="Nomor telepon" value={home} onChangeText={setHome} />
      <Kit.InputPhone title="Luar negeri" value={abroad} onChangeText={setAbroad} />
      <Kit.InputPhone title="Terkunci" value="+6281234567890" update />
      <Kit.InputPhone title="Nonaktif" value="+6281234567890" disabled />
    </Group>
  );
}

function Dates() {
  const [day, setDay] = useState('2026-03-05');
  const [time, setTime] = useState('08:30');
  const [span, setSpan] = useState('01:05:09');
  const { range, field } = Kit.usePeriod(Kit.ALL_DATES, { hasAll: true });
  const [quantity, setQuantity] = useState(3);
  return (
    <>
      <Group name="InputDate, InputTime">
        <Kit.InputDate title="Tanggal" value={day} onChange={setDay} />
        <Kit.InputDate title="Sampai hari ini" placeholder="Pilih tanggal" maximumDate={formatWithLocale()} />
        <Kit.InputDate title="Nonaktif" value={day} disabled />
        <Kit.InputTime
          title="Jam buka"
          value={time}
          onChange={setTime}
          renderRightComponent={() => <Kit.Icon name="clock" />}
        />
        <Kit.InputTime title="Lama" duration value={span} onChange={setSpan} />
        <Kit.InputTime title="Kosong" value="" />
      </Group>
      <Group name="InputDateRange, usePeriod">
        <Kit.InputDateRange title="Periode" {...field} />
        <Kit.InputDateRange
          type={1}
          filter={3}
          range={{ startDate: '2026-03-01', endDate: '2026-03-07' }}
          disableAll
        />
        <Kit.InputDateRange title="Nonaktif" disabled range={range} />
      </Group>
      <Group name="InputLabel, InputMultiplier">
        <Kit.InputLabel label="Nomor pesanan" icon="hash" iconType="Feather" value="No. Pesanan" />
        <Kit.InputMultiplier
          title="Jumlah"
          decimal
          maxNumber={10}
          value={quantity}
          onChangeText={setQuantity}
        />
        <Kit.InputMultiplier title="Nonaktif" disabled value={1250} />
      </Group>
    </>
  );
}

function Switches() {
  const [isOn, setOn] = useState(true);
  const [place, setPlace] = useState(2);
  return (
    <>
      <Group name="SwitchBar">
        <Kit.SwitchBar title="Periode" bars={['Hari', 'Minggu', 'Bulan']} index={place} onChange={setPlace} />
        <Kit.SwitchBar bars={['Semua pesanan daring', 'Menunggu konfirmasi']} disabled />
      </Group>
      <Group name="SwitchLabel">
        <Kit.SwitchLabel
          label="Lacak stok"
          desc="Stok berkurang pada setiap penjualan."
          value={isOn}
          onSwitch={setOn}
        />
        <Kit.SwitchLabel label={LONG} iconBefore={{ name: 'bell' }} />
        <Kit.SwitchLabel label="Nonaktif" value disabled />
      </Group>
      <Group name="CheckBox, Radio">
        <Kit.CheckBox value label="Setuju dengan syarat dan ketentuan" />
        <Kit.CheckBox label={LONG} />
        <Kit.CheckBox value disabled label="Nonaktif" />
        <View style={styles.radios}>
          <Kit.Radio active />
          <Kit.Radio />
          <Kit.Radio active size={20} />
        </View>
      </Group>
    </>
  );
}

function Lists() {
  const [one, setOne] = useState<Kit.ListOption>();
  const [several, setSeveral] = useState<Kit.ListOption[]>([countries[0]!, countries[5]!]);
  const [shop, setShop] = useState<Kit.ListOption>(shops[0]!);
  const stores = Kit.usePagedList(GET_STORES_ACTION);
  const [store, setStore] = useState<Kit.ListOption>();
  const [isOpen, setOpen] = useState(false);
  return (
    <Group name="InputList">
      <Kit.SideButton title="Di dalam dialog" onPress={() => setOpen(true)} />
      <Kit.Modal isVisible={isOpen} onClose={() => setOpen(false)} style={styles.dialog}>
        <Kit.InputList title="Negara asal" data={countries} value={one} onChange={setOne} />
        <Kit.Input title="Produk" alwaysShowSuggestions suggestions={units} />
      </Kit.Modal>
      <Kit.InputList title="Negara" data={countries} value={one} onChange={setOne} />
      <Kit.InputList
        title="Tidak ada di daftar"
        data={countries}
        value={{ id: 'XX', value: 'Timor Leste' }}
        desc="Pilihan yang tersimpan tetap terlihat."
      />
      <Kit.InputList title="Beberapa" multi data={countries} value={several} onChange={setSeveral} />
      <Kit.InputList title="Toko" isCustom data={shops} value={shop} onChange={setShop} />
      <Kit.InputList title="Cari toko" {...Kit.pickFrom(stores)} value={store} onChange={setStore} />
      <Kit.InputList title="Kosong" data={[]} />
      <Kit.InputList title="Nonaktif" disabled data={countries} value={countries[0]} />
      <Kit.InputList title="Salah" data={countries} errMsg="Pilih salah satu" />
    </Group>
  );
}

function Texts() {
  const draft = Kit.useDraft({ price: 1_250_000, count: 12 });
  return (
    <Group name="Input">
      <StatefulInput title="Nama" placeholder="Nama produk" />
      <StatefulInput
        title="Terisi"
        value="Kopi susu gula aren"
        desc="Nama ini terlihat di struk dan di toko online."
      />
      <StatefulInput title="Salah" value="kopi@" errMsg="Alamat email tidak lengkap" />
      <StatefulInput title="Nonaktif" value={LONG} disabled />
      <StatefulInput title="Terkunci" value="Sumber Rejeki" update />
      <StatefulInput title="Kata sandi" value="rahasia" secure />
      <StatefulInput title="Paling banyak 20 huruf" value="Kopi" maxCharacter={20} />
      <Kit.Input
        title="Harga"
        decimal
        currency
        {...draft.text('price')}
        desc={JSON.stringify(draft.values.price)}
      />
      <Kit.Input
        title="Jumlah, 5 sampai 100"
        number
        multiplier
        minNumber={5}
        maxNumber={100}
        {...draft.text('count')}
        desc={JSON.stringify(draft.values.count)}
      />
      <StatefulInput title="Berat" value="250" keyboardType="numeric" rightPlaceholder="gram" />
      <StatefulInput
        title="Alamat toko"
        leftPlaceholder="https://"
        rightPlaceholder=".zemtak.test"
        value="kopi"
      />
      <StatefulInput title="Saran" placeholder="Cari produk" suggestions={units} />
      <StatefulInput title="Keterangan" value={LONG} multiline />
    </Group>
  );
}

type TextProps = Extract<Parameters<typeof Kit.Input>[0], { number?: false }>;
function StatefulInput({ value: first = '', ...props }: TextProps) {
  const [value, setValue] = useState(String(first));
  return <Kit.Input {...props} value={value} onChangeText={setValue} />;
}

const styles = StyleSheet.create({
  dialog: { padding: 16, gap: 16 },
  radios: { flexDirection: 'row', gap: 16 },
});
