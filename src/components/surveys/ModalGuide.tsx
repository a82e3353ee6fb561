/*
 * Greets the merchant in a dialog with a coloured head, a video and a white panel below. The
 * caller controls visibility, and the dialog keeps no state of its own. The `steps` flag selects
 * which of two guides fills the panel, and the settings decide between a playable video and a
 * still picture.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { config } from '@/services/config';
import { IMG_VIDEO_STACK, LOGO_WHITE, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';
import { lazyComponent } from '../layout/lazyComponent';
import { GuideLinks, GuideSteps } from './guideParts';

/**
 * Loaded on demand, so the player's code isn't fetched when no welcome video is configured.
 */
const VideoPage = lazyComponent(async () => (await import('@/platform/ui/VideoPage')).VideoPage);

type Props = {
  isVisible: boolean;
  /**
   * Used for both the dialog's own closing and the cross; without it the cross has nothing to
   * call.
   */
  onClose?: () => void;
  /** Shows the steps to the first sale instead of the app and support links. */
  steps?: boolean;
};

/** The welcome dialog for a new merchant, with a video and next steps. */
export function ModalGuide({ isVisible, onClose, steps = false }: Props) {
  // When this is empty or missing, a picture fills the same frame, so the layout doesn't change.
  const video = config.settings.welcomeVideo;
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      backdropOpacity={0.4}
      style={styles.card}
      testID="ModalGuide"
    >
      <Icon name="x" color={WHITE} label="done" onPress={onClose} container={styles.close} />
      <View style={styles.head}>
        <Image source={LOGO_WHITE} contentFit="contain" style={styles.logo} />
        <View style={styles.words}>
          <Text style={TextStyles.bold2White}>{language.welcome_to_zemtak}</Text>
          <Text style={TextStyles.regularWhite}>{language.welcome_join}</Text>
        </View>
      </View>
      <View style={styles.video}>
        {video ? (
          <VideoPage videoId={video} />
        ) : (
          <Image source={IMG_VIDEO_STACK} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={styles.panel}>{steps ? <GuideSteps /> : <GuideLinks />}</View>
    </Modal>
  );
}

/**
 * The percentages depend on each other, as margins and paddings in percent are taken from the
 * parent's width. In a card 400 wide the video is 320 by about 179, its negative margin pulls the
 * panel up by 88, and the panel's padding of 100 leaves 12 free below the video. Change one and
 * the guide may slide under the video. The `zIndex` keeps the video above the panel, which is
 * drawn later.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: PRIMARY_COLOR },
  close: { alignSelf: 'flex-end' },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingHorizontal: SPACE.l },
  logo: { width: 50, height: 50 },
  words: { flex: 1 },
  // The video lies across the border between the blue head and the white panel.
  video: {
    zIndex: 1,
    width: '80%',
    aspectRatio: 1 / 0.56,
    alignSelf: 'center',
    marginTop: SPACE.l,
    marginBottom: '-22%',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#003F70',
  },
  panel: {
    flexShrink: 1,
    paddingTop: '25%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: WHITE,
  },
});
