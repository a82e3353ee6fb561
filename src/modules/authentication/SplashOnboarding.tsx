import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { restartAt } from '@/services/NavigationService';
import {
  IMG_CIRCLE_BOTTOM_RIGHT,
  IMG_CIRCLE_CENTER_LEFT,
  IMG_DEVICE_ONBOARD,
  PRIMARY_COLOR,
  TextStyles,
  WORDMARK_WHITE,
} from '@/theme';

export function SplashOnboarding() {
  const { height, isTablet } = useScreen();
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    const timer = setTimeout(
      () => restartAt('DASHBOARD_NAVIGATOR', { screen: 'DASHBOARD_SCREEN' }, {}),
      3000,
    );
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.page, { paddingTop: top + 56 }]}>
      {isTablet && (
        <Image
          source={IMG_CIRCLE_CENTER_LEFT}
          contentFit="contain"
          style={[styles.arcLeft, { top: height / 5 }]}
        />
      )}
      <Image source={IMG_CIRCLE_BOTTOM_RIGHT} contentFit="contain" style={styles.arcRight} />
      <Image source={WORDMARK_WHITE} contentFit="contain" style={styles.wordmark} />
      <Text role="heading" style={isTablet ? TextStyles.bold32White : TextStyles.bold5White}>
        {language.welcome_to_zemtak}
      </Text>
      <Text style={TextStyles.regular1White}>{language.headingToZemtakOffice}</Text>
      <Image
        source={IMG_DEVICE_ONBOARD}
        contentFit="contain"
        style={
          isTablet ? [styles.devicesBelow, { height: height * 0.55 }] : [styles.devices, { top: height / 3 }]
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 12, backgroundColor: PRIMARY_COLOR, overflow: 'hidden' },
  wordmark: { width: '100%', height: 40 },
  devices: { position: 'absolute', width: '90%', height: 200 },
  devicesBelow: { position: 'absolute', bottom: 0, width: '100%' },
  arcLeft: { position: 'absolute', left: 0, width: 120, height: 240 },
  arcRight: { position: 'absolute', right: 0, bottom: 0, width: 200, height: 200 },
});
