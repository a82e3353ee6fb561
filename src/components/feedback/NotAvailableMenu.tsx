import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { IcNotAvailableMenu, TextStyles, WHITE, WHITE1 } from '@/theme';
import { useScreen } from '../hooks/useScreen';
import { Shadowed } from '../layout/Shadowed';

/** Shown for a menu entry that has no screen of its own. */
export function NotAvailableMenu() {
  const { sideMargin } = useScreen();
  return (
    <View style={[styles.page, { paddingHorizontal: sideMargin }]}>
      <Shadowed style={styles.card}>
        <Image source={IcNotAvailableMenu} contentFit="contain" style={styles.picture} />
        <Text style={[TextStyles.semiBold1, styles.text]}>{language.not_available_menu}</Text>
      </Shadowed>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: WHITE },
  card: { margin: 16, padding: 24, gap: 16, borderRadius: 10, alignItems: 'center', backgroundColor: WHITE1 },
  picture: { width: 220, height: 180 },
  text: { textAlign: 'center' },
});
