import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touch, useScreen } from '@/components/SharedComponents';
import type { Picture } from '@/theme';

type Props = {
  picture: Picture;
  isStanding?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

/** Share of the window height that the picture takes on a phone. */
export const PICTURE_PART = 0.65;

export function IntroSlide({ picture, isStanding, onPress, children }: Props) {
  const { width, height, isTablet } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const area = isTablet
    ? [styles.beside, { marginVertical: height / 12 }]
    : [styles.above, { height: height * PICTURE_PART }];
  return (
    <View style={[{ width, height }, isTablet && styles.row]}>
      <LinearGradient colors={[isTablet ? '#DDF2FA' : '#FFFFFF', '#DDF2FA']} style={area}>
        <Touch label={onPress && 'pos'} onPress={onPress} pressedOpacity={0.9} style={styles.fill}>
          <Image source={picture} contentFit="contain" style={isStanding ? styles.standing : styles.fill} />
        </Touch>
      </LinearGradient>
      <View style={[styles.texts, isTablet ? styles.wide : { marginBottom: bottom || 16 }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 24 },
  fill: { flex: 1 },
  standing: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 400 / 520 },
  above: { borderBottomLeftRadius: 5, borderBottomRightRadius: 5, overflow: 'hidden' },
  beside: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  texts: { flex: 1, marginHorizontal: 24, alignItems: 'center', justifyContent: 'center' },
  wide: { margin: 40 },
});
