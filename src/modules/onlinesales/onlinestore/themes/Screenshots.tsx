import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageScale } from '@/components/SharedComponents';
import { GRAY10, PRIMARY_COLOR, SPACE } from '@/theme';

/** A full-width image pager. */
export function Screenshots({ pictures }: { pictures: { url: string }[] }) {
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  if (pictures.length === 0) return null;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.box}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {width > 0 &&
          pictures.map(({ url }) => (
            <View key={url} style={{ width }}>
              <ImageScale source={{ uri: url }} ratio={0.6} style={styles.picture} />
            </View>
          ))}
      </ScrollView>
      {pictures.length > 1 && (
        <View style={styles.dots}>
          {pictures.map(({ url }, place) => (
            <View key={url} style={[styles.dot, place === current && styles.here]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: SPACE.s },
  picture: { borderRadius: 10, borderWidth: 0.5, borderColor: GRAY10 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: SPACE.xs + 2 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: GRAY10 },
  here: { backgroundColor: PRIMARY_COLOR },
});
