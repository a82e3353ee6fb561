import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { ownStorePage } from '@/platform/capabilities';
import { storage } from '@/platform/storage';
import { openPage } from '@/services/pages';
import { getStoreReleaseNotes } from '@/services/versions';
import { IMG_UPDATE, IMG_VERSION_INFO, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils/dates';
import { MainButton, SideButton } from '../buttons/Button';
import { ImageScale } from '../media/ImageScale';
import { Vignate } from '../media/Vignate';

type Props = { store_version: string; onClose: () => void };

/** The prompt to update to a newer version of the app. */
export function ContentNewVersionAvailable({ store_version, onClose }: Props) {
  function later() {
    onClose();
    void storage.set('newVersionSkip', formatWithLocale());
  }
  function update() {
    onClose();
    setTimeout(() => openPage(ownStorePage), 500);
  }
  return (
    <View style={styles.card}>
      <ImageScale source={IMG_UPDATE} ratio={1} resizeMode="contain" style={styles.picture} />
      <Text role="heading" style={[TextStyles.bold2, styles.centred]}>
        {language.newUpdateAvailable} v{store_version}
      </Text>
      <Text style={[TextStyles.regular, styles.centred]}>{language.newUpdateAvailableDesc}</Text>
      <View style={styles.buttons}>
        <SideButton title={language.later} onPress={later} containerStyle={styles.button} />
        <MainButton isShadow title={language.updateNow} onPress={update} containerStyle={styles.button} />
      </View>
    </View>
  );
}

/** The release notes of the running version. */
export function ContentNewVersionInfo({ store_version, onClose }: Props) {
  const [notes, setNotes] = useState('');
  useEffect(() => {
    getStoreReleaseNotes().then(
      (text) => setNotes(text ?? ''),
      (error: Error) => console.log('[VERSION]: ', error.message),
    );
  }, []);
  function done() {
    onClose();
    void storage.set(`readVersionInfo${store_version}`, '1');
  }
  return (
    <View style={styles.card}>
      <ImageScale source={IMG_VERSION_INFO} ratio={1} resizeMode="contain" style={styles.picture} />
      <Text role="heading" style={TextStyles.bold2}>
        {language.infoUpdateVersion} v{store_version}
      </Text>
      <View>
        <ScrollView style={styles.notes}>
          <Text style={[TextStyles.regular, styles.text]}>{notes}</Text>
        </ScrollView>
        <Vignate position="top" />
        <Vignate />
      </View>
      <MainButton isShadow title={language.ok} onPress={done} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.l },
  picture: { width: '100%', maxWidth: 300, alignSelf: 'center' },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: SPACE.m, marginTop: SPACE.s },
  button: { flexGrow: 1, flexShrink: 1 },
  notes: { maxHeight: 160 },
  text: { paddingVertical: SPACE.m },
});
