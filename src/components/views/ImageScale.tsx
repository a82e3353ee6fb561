import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WHITE } from '@/theme';

type Props = {
  source?: ImageSource | number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  /** The height for each point of width; without it the style gives the height. */
  ratio?: number;
};

/** A picture that fades in, as high as its width asks for. */
export const ImageScale = ({ source, style, resizeMode = 'cover', ratio }: Props) => (
  <View style={[styles.box, style, ratio ? { height: 'auto', aspectRatio: 1 / ratio } : null]}>
    <Image source={source} contentFit={resizeMode} transition={350} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  box: { height: 40, borderRadius: 5, overflow: 'hidden', backgroundColor: WHITE },
});
