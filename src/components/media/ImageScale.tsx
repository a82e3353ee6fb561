import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WHITE } from '@/theme';

type Props = {
  source?: ImageSource | number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  /** Height divided by width. Omit to take the height from `style`. */
  ratio?: number;
};

/** An image that fades in, with an optional aspect ratio. */
export const ImageScale = ({ source, style, resizeMode = 'cover', ratio }: Props) => (
  <View style={[styles.box, style, ratio ? { height: 'auto', aspectRatio: 1 / ratio } : null]}>
    <Image source={source} contentFit={resizeMode} transition={350} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  box: { height: 40, borderRadius: 5, overflow: 'hidden', backgroundColor: WHITE },
});
