import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';
import { lazyComponent } from '../layout/lazyComponent';

const VideoPage = lazyComponent(async () => (await import('@/platform/ui/VideoPage')).VideoPage);

type Props = { isVisible?: boolean; onClose?: () => void; videoId?: string; title?: string };

/** A dialog with a YouTube player. */
export function ModalVideoYoutube({ isVisible = false, onClose, videoId, title = '' }: Props) {
  const [width, setWidth] = useState(0);
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={[TextStyles.semiBold, styles.title]}>
          {title}
        </Text>
        <Icon name="x" label="done" onPress={onClose} />
      </View>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.player, { height: 0.56 * width }]}
      >
        {videoId && <VideoPage videoId={videoId} />}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: SPACE.xs, paddingLeft: SPACE.m },
  title: { flex: 1 },
  player: { borderRadius: 10, overflow: 'hidden', backgroundColor: '#000000' },
});
