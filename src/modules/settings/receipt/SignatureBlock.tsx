import { StyleSheet, Text, View } from 'react-native';
import type { SalesReceiptSetting } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, MainButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5, SPACE, TextStyles, WHITE1 } from '@/theme';

export function SignatureBlock({ setting }: { setting?: SalesReceiptSetting }) {
  const uri = (setting?.signature_image && setting.signature_image_lg) || undefined;
  const open = () =>
    NavigationService.navigate('SALES_RECEIPT_NAVIGATOR', {
      screen: 'SIGNATURE',
      params: uri ? { file: { uri } } : undefined,
    });
  if (uri) return <ImageFallback uri={uri} resizeMode="contain" onPress={open} style={styles.picture} />;
  return (
    <View style={[styles.picture, styles.none]}>
      <Icon name="edit-3" size={48} color={GRAY5} />
      <Text style={[TextStyles.regular, styles.text]}>{language.modSalesReceipt.signatureDesc}</Text>
      <MainButton title={language.add} onPress={open} containerStyle={styles.add} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 268, borderRadius: 10 },
  none: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.m,
    padding: SPACE.l,
    backgroundColor: WHITE1,
  },
  text: { textAlign: 'center' },
  add: { minWidth: 140 },
});
