import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { ImageFallback } from '@/components/SharedComponents';
import type { Picture } from '@/theme';
import type { Market } from './markets';

/** Falls back to the marketplace's logo. */
export const MarketPicture = ({
  uri,
  logo,
  size = 40,
}: {
  uri?: string | null;
  logo: Picture;
  size?: number;
}) =>
  uri ? (
    <ImageFallback uri={uri} disabled style={{ ...styles.picture, width: size, height: size }} />
  ) : (
    <Image source={logo} contentFit="contain" style={[styles.picture, { width: size, height: size }]} />
  );

type Props = {
  uri?: string | null;
  market: Market;
  /** Replaces the marketplace's badge. */
  badge?: Picture;
};

/** A product picture with the marketplace's badge. */
export const ProductPicture = ({ uri, market, badge = market.badge }: Props) => (
  <View>
    <MarketPicture uri={uri} logo={market.logo} />
    <Image source={badge} contentFit="contain" style={styles.badge} />
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: 5 },
  badge: { position: 'absolute', top: -6, right: -6, width: 20, height: 20 },
});
