import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Input, useScreen } from '@/components/SharedComponents';
import { TextStyles } from '@/theme';

const LONG =
  'Toko Kelontong Sumber Rejeki Makmur Sentosa Abadi Cabang Kebayoran Lama Jakarta Selatan, sebelah kantor pos';

const units = [
  { value: 'Kopi susu gula aren', rightComponent: 'CUP' },
  { value: 'Kopi tubruk', rightComponent: 'CUP' },
  { value: LONG, rightComponent: 'KILOGRAM' },
  { value: 'Teh tarik', rightComponent: 'CUP' },
  { value: 'Air mineral', rightComponent: 'BOTOL' },
];

export function InputsShown() {
  return (
    <Group name="Input">
      <Kept title="Nama" placeholder="Nama produk" />
      <Kept
        title="Terisi"
        value="Kopi susu gula aren"
        desc="Nama ini terlihat di struk dan di toko online."
      />
      <Kept title="Salah" value="kopi@" errMsg="Alamat email tidak lengkap" />
      <Kept title="Nonaktif" value={LONG} disabled />
      <Kept title="Terkunci" value="Sumber Rejeki" update />
      <Kept title="Kata sandi" value="rahasia" secure />
      <Kept title="Paling banyak 20 huruf" value="Kopi" maxCharacter={20} />
      <Money />
      <Stepped />
      <Kept title="Berat" value="250" keyboardType="numeric" rightPlaceholder="gram" />
      <Kept title="Alamat toko" leftPlaceholder="https://" rightPlaceholder=".zemtak.test" value="kopi" />
      <Kept title="Saran" placeholder="Cari produk" suggestions={units} />
      <Kept title="Keterangan" value={LONG} multiline />
    </Group>
  );
}

function Group({ name, children }: { name: string; children: ReactNode }) {
  const { isTablet } = useScreen();
  return (
    <View style={styles.group}>
      <Text style={TextStyles.bold1}>{name}</Text>
      <View style={[styles.fields, isTablet && styles.columns]}>{children}</View>
    </View>
  );
}

type Text_ = Extract<Parameters<typeof Input>[0], { number?: false }>;
function Kept({ value: first = '', ...props }: Text_) {
  const [value, setValue] = useState(String(first));
  return <Input {...props} value={value} onChangeText={setValue} container={styles.field} />;
}

function Money() {
  const [value, setValue] = useState(1250000);
  return (
    <Input
      title="Harga"
      decimal
      currency
      value={value}
      onChangeText={setValue}
      desc={`${JSON.stringify(value)}`}
      container={styles.field}
    />
  );
}

function Stepped() {
  const [value, setValue] = useState(12);
  return (
    <Input
      title="Jumlah, 5 sampai 100"
      number
      multiplier
      minNumber={5}
      maxNumber={100}
      value={value}
      onChangeText={setValue}
      desc={`${JSON.stringify(value)}`}
      container={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  fields: { gap: 16 },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  field: { flexGrow: 1, minWidth: 320 },
});
