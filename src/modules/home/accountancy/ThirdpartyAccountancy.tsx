import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_SOFT, IMG_JURNAL_ID, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { InfoPage } from './InfoPage';

/** Advertises the external accounting integration, which is set up in the browser. */
export function ThirdpartyAccountancy() {
  return (
    <InfoPage slug="zemtak-x-jurnal" backgroundColor={WHITE} circles={[PRIMARY_COLOR, BLUE_SOFT]}>
      <Text role="heading" style={[TextStyles.bold3, styles.title]}>
        {language.jurnal_integration}
      </Text>
      <Image source={IMG_JURNAL_ID} contentFit="contain" contentPosition="left" style={styles.logo} />
      <Text style={[TextStyles.regular1, styles.text]}>{language.jurnal_integration_desc}</Text>
      <View style={styles.row}>
        <Icon name="monitor" source="mci" size={24} container={styles.icon} />
        <Text style={[TextStyles.regular, styles.beside]}>*{language.avail_only_web}</Text>
      </View>
    </InfoPage>
  );
}

const styles = StyleSheet.create({
  // Avoids the circle in the corner.
  title: { marginRight: 80 },
  logo: { width: 120, height: 40 },
  text: { lineHeight: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  icon: { width: 24, height: 24 },
  beside: { flex: 1 },
});
