import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreen } from '@/components/SharedComponents';
import { BLUE_LIGHT, IMG_SIGN_UP, SHADOW, WHITE } from '@/theme';

type Props = {
  children: ReactNode;
  /** Pinned below the scrolling form. */
  foot: ReactNode;
};

export function FormBesidePicture({ children, foot }: Props) {
  const { width, height, isTablet } = useScreen();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {isTablet && (
        <LinearGradient colors={[BLUE_LIGHT, WHITE]} style={styles.banner}>
          <Image
            source={IMG_SIGN_UP}
            contentFit="contain"
            style={{ width: width * 0.42, height: height * 0.7 }}
          />
        </LinearGradient>
      )}
      <View style={styles.form}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.fields, isTablet && styles.wide]}
        >
          {children}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: 12 + bottom }, isTablet && styles.wideFoot]}>{foot}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: WHITE },
  banner: { justifyContent: 'center' },
  form: { flex: 1 },
  fields: { padding: 16, gap: 14 },
  wide: { padding: 40 },
  foot: { paddingTop: 12, paddingHorizontal: 16, backgroundColor: WHITE, ...SHADOW.upward },
  wideFoot: { paddingHorizontal: 40 },
});
