import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { hasFlags } from '@/platform/flagSupport';
import { GRAY1, TextStyles } from '@/theme';

const LETTER_A = 0x1f1e6;
const flagOf = (code: string) =>
  String.fromCodePoint(...[...code].map((letter) => LETTER_A + letter.charCodeAt(0) - 65));

/** A country's flag emoji, or its two-letter code on systems without flag emoji. */
export function CountryFlag({ code, style }: { code: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text aria-hidden style={[hasFlags() ? styles.flag : [TextStyles.boldTiny, styles.letters], style]}>
      {hasFlags() ? flagOf(code) : code}
    </Text>
  );
}

const styles = StyleSheet.create({
  flag: { width: 26, fontSize: 20, lineHeight: 26 },
  letters: {
    width: 26,
    lineHeight: 18,
    textAlign: 'center',
    borderRadius: 3,
    backgroundColor: GRAY1,
  },
});
