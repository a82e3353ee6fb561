import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { closeThen, Icon, ImageScale, Modal, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ownStorePage } from '@/platform/capabilities';
import { storage } from '@/platform/storage';
import { openPage } from '@/services/pages';
import { IMG_ONBOARDING_ATTENDANCE, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

const SHOWN = 'onboardingAttendancePopup';

/** One-time introduction to the personnel app. */
export function ModalPersonnel() {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    void storage.get(SHOWN).then((shown) => setVisible(!shown));
  }, []);
  function close() {
    setVisible(false);
    void storage.set(SHOWN, 'shown');
  }
  return (
    <Modal isVisible={isVisible} onClose={close} backdropOpacity={0.4} style={styles.card}>
      <ScrollView>
        <ImageScale source={IMG_ONBOARDING_ATTENDANCE} ratio={320 / 344} style={styles.picture} />
        <View style={styles.texts}>
          <Text role="heading" style={TextStyles.bold3White}>
            Zemtak Personnel
          </Text>
          <Text style={TextStyles.semiBold1White}>{language.personalizationAttendance}</Text>
          <Text style={TextStyles.regularWhite}>{language.newZemtakPersonnel}</Text>
          <SideButton
            title={language.more}
            onPress={() => closeThen(close, () => openPage(ownStorePage), 500)}
          />
        </View>
      </ScrollView>
      <Icon name="x" size={24} color={WHITE} label="done" onPress={close} container={styles.close} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '100%', maxWidth: 376, backgroundColor: PRIMARY_COLOR },
  picture: { borderRadius: 0 },
  close: { position: 'absolute', top: SPACE.xs, right: SPACE.xs },
  texts: { gap: SPACE.m, padding: SPACE.l },
});
