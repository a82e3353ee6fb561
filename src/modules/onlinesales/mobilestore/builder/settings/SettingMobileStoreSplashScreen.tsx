import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_SETTING_MOBILE_STORE_ACTION,
  UPDATE_SETTING_MOBILE_STORE_ACTION,
  type MobileStoreSettings,
} from '@/actions/ServiceFacade';
import { img_splash_1 } from '@/assets/builder';
import { DeleteRecord, FormScreen, ImageScale, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { pinStore } from '@/services/pinStore';
import { changing, update } from '@/services/update';
import { GRAY10, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { plainText } from '@/utils';
import { switchesOf } from '../../switches';
import { PhotoPick } from '../kit/PhotoPick';
import { storePicture } from '../kit/storePicture';

const savePicture = update(UPDATE_SETTING_MOBILE_STORE_ACTION, {
  read: () => GET_SETTING_MOBILE_STORE_ACTION(),
  // The picture is read as a URL, but written as a file name.
  values: ({ splash_background }: MobileStoreSettings) => ({
    splash_background: plainText(splash_background?.split(/[?#]/)[0]?.split('/').pop() ?? ''),
  }),
  body: (values, settings) => ({ ...switchesOf(settings), ...values }),
});

export function SettingMobileStoreSplashScreen() {
  const { currentSplash } = useParams('MOBILE_STORE_NAVIGATOR', 'SETTING_MOBILE_STORE_SPLASH_SCREEN_SCREEN');
  const { changeImage } = language.modMobileStore;
  const [photo, setPhoto] = useState<PickedPhoto>();
  const shown = photo?.path ?? currentSplash;

  async function save(picked: PickedPhoto) {
    const inStore = pinStore();
    const { stored } = await storePicture(picked);
    if (!stored) return { status: false };
    return inStore(() => savePicture(changing({ splash_background: stored.file_name })));
  }

  return (
    <FormScreen onSave={photo && (() => save(photo))}>
      <PhotoPick label={changeImage} onPick={setPhoto} style={styles.picture}>
        <View style={styles.phone}>
          <ImageScale source={shown ? { uri: shown } : img_splash_1} ratio={1.9} />
        </View>
        <Text style={[TextStyles.semiBold, { color: PRIMARY_COLOR }]}>{changeImage}</Text>
      </PhotoPick>
      {currentSplash ? (
        <DeleteRecord onDelete={() => savePicture(changing({ splash_background: '' }))} />
      ) : null}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', alignItems: 'center', gap: SPACE.m },
  phone: {
    width: 220,
    borderWidth: 6,
    borderColor: GRAY10,
    borderRadius: 24,
    overflow: 'hidden',
  },
});
