/*
 * Lays out one stock movement as a card: picture, title and small texts on top, then a bordered
 * table of labelled quantities. It does no calculation; callers choose the lines, their order and
 * their signs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageFallback, Row } from '@/components/SharedComponents';
import { GRAY3, GREEN2, RED_DARK, SPACE, TextStyles } from '@/theme';

/**
 * The sign is put before the value and sets its colour: '+' with 12 reads "+ 12" in green, '-' is
 * red, and no sign leaves the default colour. The value itself isn't negated, so pass the plain
 * quantity.
 */
type Line = { label: string; value?: number | string | null; sign?: '+' | '-' };
type Props = {
  image?: string | null;
  title: string;
  /**
   * Empty entries are dropped, so callers can pass optional texts unchecked. The remaining texts
   * serve as React keys and should differ within a card.
   */
  texts: (string | null | undefined)[];
  /**
   * Labels are the React keys here, so each may occur only once per card.
   */
  lines: Line[];
  onPress?: () => void;
};

/**
 * A null or undefined value shows as a dash, while 0 is shown as 0. Every line except the first
 * draws a border above itself, which gives dividers between lines but none at the outer edges.
 */
export const MovementCard = ({ image, title, texts, lines, onPress }: Props) => (
  <Row onPress={onPress} style={styles.card}>
    <View style={styles.head}>
      <ImageFallback uri={image} disabled={!image} style={styles.image} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={TextStyles.semiBold}>
          {title}
        </Text>
        {texts.filter(Boolean).map((text) => (
          <Text key={text} style={TextStyles.regularSmallGreyDark}>
            {text}
          </Text>
        ))}
      </View>
    </View>
    <View style={styles.lines}>
      {lines.map(({ label, value, sign }, index) => (
        <View key={label} style={[styles.line, index > 0 && styles.next]}>
          <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
          <Text style={[TextStyles.semiBold, sign && { color: sign === '+' ? GREEN2 : RED_DARK }]}>
            {sign && `${sign} `}
            {value ?? '-'}
          </Text>
        </View>
      ))}
    </View>
  </Row>
);

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  head: { flexDirection: 'row', gap: SPACE.m },
  image: { width: 35, height: 35, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  lines: {
    marginTop: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY3,
    borderRadius: 8,
  },
  line: { minHeight: 34, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  next: { borderTopWidth: 1, borderTopColor: GRAY3 },
});
