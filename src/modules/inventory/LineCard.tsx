import { StyleSheet, Text, View } from 'react-native';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import { ImageFallback } from '@/components/SharedComponents';
import { SPACE, TextStyles, WHITE1 } from '@/theme';

type Props = {
  line: InventoryDocumentLine;
  /** Shown below the name; empty values are skipped. */
  texts?: (string | number | null | undefined)[];
  backgroundColor?: string;
};

export const LineCard = ({ line, texts = [], backgroundColor = WHITE1 }: Props) => (
  <View style={[styles.card, { backgroundColor }]}>
    <ImageFallback uri={line.product_photo_md} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={TextStyles.bold1}>{line.product_name}</Text>
      {texts.map(
        (text, index) =>
          text != null &&
          text !== '' && (
            <Text key={index} style={TextStyles.regular14GreyDark}>
              {text}
            </Text>
          ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l, padding: SPACE.l, borderRadius: 10 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
