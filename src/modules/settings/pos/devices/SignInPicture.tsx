import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY8, RED, SPACE, TextStyles, WHITE1 } from '@/theme';

/** Illustrates where the POS shows its serial number: below its sign-in button. */
export const SignInPicture = () => (
  <View style={styles.box}>
    <Text style={TextStyles.regular}>{language.get_serail_info}</Text>
    <View aria-hidden style={styles.screen}>
      {[language.email, language.notes].map((label) => (
        <View key={label} style={styles.field}>
          <Text style={TextStyles.regularTinyGray}>{label}</Text>
          <View style={styles.blank} />
        </View>
      ))}
      <View style={styles.button}>
        <Text style={TextStyles.smallSemiBoldWhite}>{language.signin}</Text>
      </View>
      <View style={styles.serial}>
        <Text style={TextStyles.smallSemiBold}>{language.seri} 12345678</Text>
        <Icon name="arrow-left" size={16} color={RED} container={styles.arrow} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: SPACE.m, alignItems: 'center' },
  screen: { width: 240, gap: SPACE.s, padding: SPACE.l, borderRadius: 10, backgroundColor: WHITE1 },
  field: { gap: SPACE.xs },
  blank: { height: 24, borderRadius: 4, backgroundColor: GRAY1 },
  button: {
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: GRAY8,
  },
  serial: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 24, height: 20 },
});
