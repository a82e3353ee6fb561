import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touch, useScreen } from '@/components/SharedComponents';
import type { Picture } from '@/theme';

type Props = {
  picture: Picture;
  /** The picture's ground is that of its area. */
  isStanding?: boolean;
  onPress?: () => void;
  /** The texts; on a tablet also the buttons. */
  children: ReactNode;
};

/** The part of the window's height that the pictures take on a phone. */
export const PICTURE_PART = 0.65;

/** One page of the intro: a picture above its texts, or beside them on a tablet. */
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
