import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { IMG_NO_INTERNET, TextStyles, WHITE } from '@/theme';
import { useScreen } from '../hooks/useScreen';

/** Covers the app while the device is offline. */
export function NoInternet() {
  const { width, height } = useScreen();
  const size = Math.min(width, height) / 2;
  return (
    <View style={styles.page}>
      <Image source={IMG_NO_INTERNET} contentFit="contain" style={{ width: size, height: size }} />
      <Text style={[TextStyles.bold2, styles.text]}>{language.noInternetInfo}</Text>
      <Text style={[TextStyles.regularGrey, styles.text]}>{language.noInternetInfoReconnect} 😉</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 12,
    backgroundColor: WHITE,
  },
  text: { textAlign: 'center' },
});
