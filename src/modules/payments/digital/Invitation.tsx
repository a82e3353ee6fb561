import { StyleSheet, Text, View } from 'react-native';
import { Icon, ImageScale, MainButton, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GREEN1, IcEwalletGray, IcQrisGray, SPACE, TextStyles } from '@/theme';
import { WALLETS } from './branding';

const kinds = {
  qris: {
    picture: IcQrisGray,
    title: 'letsRegisQris',
    points: [
      'regisDirectQris',
      'docKtp',
      'maxActivation2',
      'mdrFee',
      'disbursementDays',
      'easyRegistration',
      'canUsedPos',
    ],
    action: 'activateQris',
  },
  wallets: {
    picture: IcEwalletGray,
    title: 'letsRegisEwallet',
    points: [
      'regisEwallet',
      'docIdTax',
      'maxActivation14',
      'mdrFee',
      'disbursementDays2',
      'enjoyPromo',
      'canUsedPos',
    ],
    action: 'activateEwallet',
  },
} as const;

type Props = { kind: keyof typeof kinds; onPress: () => void };

export function Invitation({ kind, onPress }: Props) {
  const { picture, title, points, action } = kinds[kind];
  const { modDigitalPay } = language;
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        <ImageScale source={picture} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.content}>
        <Text role="heading" style={TextStyles.bold2}>
          {modDigitalPay[title]}
        </Text>
        {kind === 'wallets' && (
          <View style={styles.wallets}>
            {WALLETS.map(({ id, icon }) => (
              <ImageScale key={id} source={icon} resizeMode="contain" style={styles.wallet} />
            ))}
          </View>
        )}
        {points.map((point) => (
          <View key={point} style={styles.point}>
            <Icon name="check" size={16} color={GREEN1} container={styles.tick} />
            <Text style={[TextStyles.regular, styles.text]}>{modDigitalPay[point]}</Text>
          </View>
        ))}
        <MainButton title={modDigitalPay[action]} onPress={onPress} containerStyle={styles.button} />
      </View>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  head: { alignItems: 'center', padding: SPACE.m, backgroundColor: GRAY3 },
  picture: { width: 120, height: 56, backgroundColor: GRAY3 },
  content: { gap: SPACE.s, padding: SPACE.l },
  wallets: { flexDirection: 'row', gap: SPACE.s },
  wallet: { width: 36, height: 36 },
  point: { flexDirection: 'row', gap: SPACE.s },
  tick: { width: 20, height: 20 },
  text: { flex: 1 },
  button: { height: 44, marginTop: SPACE.s },
});
