import { StyleSheet, Text, View } from 'react-native';
import { copyToClipboard } from '@/actions/ServiceFacade';
import { Icon, ImageScale, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles, type Picture } from '@/theme';
import { toMoney } from '@/utils';

type Props = {
  logoBank: Picture;
  namaBank: string;
  atasNama: string;
  norek: string;
  nominal: number;
};

export const InfoBankTopup = ({ logoBank, namaBank, atasNama, norek, nominal }: Props) => (
  <Shadowed style={styles.card}>
    <View style={styles.line}>
      <View style={styles.frame}>
        <ImageScale source={logoBank} resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{namaBank}</Text>
        <Text style={TextStyles.regularSmallGreyDark}>{atasNama}</Text>
      </View>
    </View>
    <Copied text={norek} copy={norek} />
    <Copied
      title={language.nominal_transfer}
      text={`${toMoney(nominal, 2, 'Rp')} pts`}
      copy={String(nominal)}
    />
  </Shadowed>
);

const Copied = ({ title, text, copy }: { title?: string; text: string; copy: string }) => (
  <View style={[styles.line, styles.ruled]}>
    <View style={styles.texts}>
      {title && <Text style={TextStyles.regularSmallGreyDark}>{title}</Text>}
      <Text selectable style={TextStyles.semiBold1}>
        {text}
      </Text>
    </View>
    <Icon
      name="copy"
      size={20}
      color={PRIMARY_COLOR}
      label="copy"
      onPress={() => void copyToClipboard(copy)}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: SPACE.l, paddingVertical: SPACE.s, borderRadius: 10 },
  line: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  ruled: { borderTopWidth: 1, borderTopColor: GRAY3 },
  frame: { width: 40, height: 40, justifyContent: 'center' },
  logo: { height: 14 },
  texts: { flex: 1, gap: 2 },
});
