import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import { BANNER_STARTED } from '@/assets/banners';
import { MainButton, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { useOncePerStore } from '../useOncePerStore';

const AFTER_OPENING = 500;

/** Shown once per store. */
export function Welcome({ to }: { to?: string }) {
  const { isShown, close } = useOncePerStore('my_franchise_outlet', AFTER_OPENING);
  return (
    <Modal isVisible={isShown} onClose={close} onBackdropPress={() => undefined} style={styles.card}>
      <Image source={BANNER_STARTED} contentFit="contain" style={styles.banner} />
      <Text role="heading" style={[TextStyles.bold1, styles.text]}>
        {language.titleBannerFranchise}
        {to || '-'}
      </Text>
      <Text style={[TextStyles.regular, styles.text]}>{language.descBannerFranchise}</Text>
      <MainButton title={language.exploreNow} onPress={close} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.l },
  banner: { width: '100%', height: 160 },
  text: { textAlign: 'center' },
});
