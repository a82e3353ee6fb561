import { StyleSheet, View } from 'react-native';
import type { ProductPhoto } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, SortableList } from '@/components/SharedComponents';
import { SPACE, WHITE } from '@/theme';

type Props = {
  photos: ProductPhoto[];
  /** Gets the new order; without it, the photos can't be reordered. */
  onSort?: (order: number[]) => void;
};

const SIZE = 112;

/** Horizontal photo strip: press to enlarge, long press to drag. */
export const Photos = ({ photos, onSort }: Props) => (
  <SortableList
    horizontal={SIZE}
    showsHorizontalScrollIndicator={false}
    data={photos}
    onChangeOrder={onSort}
    manuallyActivate={!onSort}
    renderItem={({ item }) => (
      <View style={styles.tile}>
        <ImageFallback uri={item.photo_md} style={styles.photo} />
        {onSort && <Icon name="sort" source="fa" size={14} color={WHITE} container={styles.handle} />}
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  tile: { width: SIZE + SPACE.s, height: SIZE },
  photo: { width: SIZE, height: SIZE, borderRadius: 10 },
  handle: {
    position: 'absolute',
    right: SPACE.s + 4,
    bottom: 4,
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: '#272727B3',
  },
});
