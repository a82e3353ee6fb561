import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DOWNLOAD_ACTION } from '@/actions/ServiceFacade';
import { PdfDocument, SideButton, useSingleFlight, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { IMG_PLACEHOLDER, SPACE } from '@/theme';
import { formatWithLocale } from '@/utils/dates';
import { wait } from '@/utils/values';

const SHADE = '#00000080';
const AFTER_PRESS = 500;

export function PreviewMedia() {
  const { item } = useParams('FRANCHISE_OUTLET_NAVIGATOR', 'FRANCHISE_PREVIEW_MEDIA_SCREEN');
  const { bottom } = useSafeAreaInsets();
  const [hasFailed, setFailed] = useState(false);
  const uri = item?.source?.uri;

  const [download] = useSingleFlight(async () => {
    const inStore = pinStore();
    await wait(AFTER_PRESS);
    const now = formatWithLocale(new Date(), 'ddMMyyhhmmss');
    await inStore(() => DOWNLOAD_ACTION(uri, item.isPdf ? `file_${now}.pdf` : `img_${now}.jpg`, true));
  });

  return (
    <View style={styles.page}>
      {item?.isPdf ? (
        <PdfDocument uri={uri} />
      ) : (
        <Image
          source={uri && !hasFailed ? uri : IMG_PLACEHOLDER}
          contentFit="contain"
          onError={() => setFailed(true)}
          style={styles.picture}
        />
      )}
      {/^https?:\/\//i.test(uri ?? '') && (
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <SideButton
            title={language.download}
            iconBefore={{ name: 'download' }}
            onPress={() => void download()}
            containerStyle={styles.button}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: SHADE },
  picture: { flex: 1 },
  bar: { minHeight: 88, alignItems: 'center', justifyContent: 'center', backgroundColor: SHADE },
  button: { width: 200, height: 44, margin: SPACE.m },
});
