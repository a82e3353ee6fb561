import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { IMG_NO_PRODUCT_INVENTORY, SPACE, TextStyles } from '@/theme';

/** The empty state of a document's line items. */
export const NoLines = () => (
  <View style={styles.none}>
    <Image source={IMG_NO_PRODUCT_INVENTORY} contentFit="contain" style={styles.picture} />
    <Text style={TextStyles.regular14GreyDark}>{language.modGlobal.noProductsFound}</Text>
  </View>
);

const styles = StyleSheet.create({
  none: { alignItems: 'center', gap: SPACE.m, padding: SPACE.xl },
  picture: { width: 140, height: 100 },
});
