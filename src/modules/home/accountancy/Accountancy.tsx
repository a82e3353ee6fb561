import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BOLD, IMG_BANNER_ACCOUNTING, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { InfoPage } from './InfoPage';

/** Accounting is only available in the browser; this screen advertises it. */
export function Accountancy() {
  const [before, strong, after] = language.accountancy_advertise;
  return (
    <InfoPage slug="zemtak-accounting" backgroundColor="#2882F5" circles={['#4C97F7', '#4C97F7']}>
      <View style={styles.row}>
        <Icon name="calculator" source="fa5" size={12} color={PRIMARY_COLOR} container={styles.disc} />
        <Text role="heading" style={TextStyles.bold3White}>
          {language.accountancy}
        </Text>
      </View>
      <Text style={[TextStyles.regular1White, styles.text]}>
        {before}
        <Text style={styles.strong}>{strong}</Text>
        {after}
      </Text>
      <View style={styles.row}>
        <Icon name="monitor" source="mci" size={24} color={WHITE} container={styles.icon} />
        <Text style={[TextStyles.regularWhite, styles.beside]}>{language.web_recommend}</Text>
      </View>
      <Image source={IMG_BANNER_ACCOUNTING} contentFit="contain" style={styles.picture} />
    </InfoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  disc: { width: 24, height: 24, borderRadius: 12, backgroundColor: WHITE },
  text: { lineHeight: 24 },
  strong: { fontFamily: BOLD },
  icon: { width: 24, height: 24 },
  beside: { flex: 1 },
  picture: { width: 240, height: 135, alignSelf: 'center' },
});
