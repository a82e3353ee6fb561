import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, PRIMARY_COLOR, SPACE, WHITE, type Picture } from '@/theme';

const TURNS_AFTER = 3000;

type Props = {
  /** URLs or bundled images. */
  pictures: (string | Picture)[];
  /** Height divided by width. */
  ratio: number;
  round?: number;
};

/** An auto-playing carousel with pressable page dots. */
export function Slides({ pictures, ratio, round = 10 }: Props) {
  const carousel = useRef<CarouselRef>(null);
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const hasMore = pictures.length > 1;
  const height = width * ratio;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, { aspectRatio: 1 / ratio, borderRadius: round }]}
    >
      {width > 0 && (
        <Carousel
          ref={carousel}
          data={pictures}
          loop={hasMore}
          autoplay={hasMore}
          scrollEnabled={hasMore}
          autoplayInterval={TURNS_AFTER}
          // Leaves vertical swipes to the page.
          onConfigurePanGesture={(pan) => pan.activeOffsetX([-10, 10])}
          style={{ width, height }}
          onSnapToItem={setCurrent}
          renderItem={({ item }) => <Image source={item} contentFit="cover" style={{ width, height }} />}
        />
      )}
      {hasMore && (
        <View style={styles.dots}>
          {pictures.map((_, index) => (
            <Touch
              key={index}
              aria-label={`${language.photo} ${index + 1}`}
              aria-current={index === current}
              // No wider than half the gap, or a dot would take its neighbour's presses.
              hitSlop={{ top: 26, bottom: SPACE.s, left: SPACE.xs, right: SPACE.xs }}
              onPress={() => carousel.current?.scrollTo({ index, animated: true })}
              style={[styles.dot, index === current && { backgroundColor: PRIMARY_COLOR }]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: SPACE.s,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SPACE.s,
  },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: GRAY_DARK,
  },
});
