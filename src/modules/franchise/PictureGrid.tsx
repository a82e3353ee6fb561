import { StyleSheet, Text, View } from 'react-native';
import type { MarketingMaterialRecord } from '@/actions/ServiceFacade';
import { ImageFallback } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  pictures: readonly Pick<NonNullable<MarketingMaterialRecord['media']>[number], 'media'>[];
  onPress: (index: number) => void;
};

export const PictureGrid = ({ pictures, onPress }: Props) =>
  pictures.length === 0 ? (
    <Text style={[TextStyles.regular14GreyDark, styles.none]}>{language.noImageYet}</Text>
  ) : (
    <View style={styles.tiles}>
      {pictures.map(({ media }, index) => (
        <ImageFallback
          key={`${media}-${index}`}
          uri={media}
          onPress={() => onPress(index)}
          wrapperStyle={styles.tile}
          style={styles.picture}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  none: { paddingVertical: SPACE.l, textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -SPACE.xs },
  tile: { width: '33.33%', padding: SPACE.xs, borderRadius: 0 },
  picture: { width: '100%', height: 89, borderRadius: 8 },
});
