import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Icon, InputSearch, ModalVideoYoutube, Touch, useScreen } from '@/components/SharedComponents';
import { VideoHelp, VideoTutorial } from '@/constants';
import { GRAY1, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

type Video = (typeof VideoHelp)[number];

export const VideoTutorialList = () => <VideoList videos={VideoTutorial} />;
export const VideoHelpList = () => <VideoList videos={VideoHelp} />;

function VideoList({ videos }: { videos: Video[] }) {
  const [search, setSearch] = useState('');
  const [video, setVideo] = useState<Video>();
  const [isPlaying, setPlaying] = useState(false);
  const { sideMargin } = useScreen();
  const wanted = search.toLowerCase();

  function play(chosen: Video) {
    setVideo(chosen);
    setPlaying(true);
  }

  return (
    <View style={[styles.page, { paddingHorizontal: SPACE.l + sideMargin }]}>
      <InputSearch value={search} onChangeText={setSearch} wrapperStyle={styles.search} />
      <FlatList
        data={videos.filter(({ title }) => title.toLowerCase().includes(wanted))}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Touch onPress={() => play(item)} style={styles.row}>
            <Icon name="play-circle" color={PRIMARY_COLOR} container={styles.icon} />
            <Text style={[TextStyles.regular, styles.title]}>{item.title}</Text>
          </Touch>
        )}
      />
      <ModalVideoYoutube
        isVisible={isPlaying}
        onClose={() => setPlaying(false)}
        videoId={video?.id}
        title={video?.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  search: { marginVertical: SPACE.m },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: GRAY1,
  },
  icon: { width: 20 },
  title: { flex: 1 },
});
