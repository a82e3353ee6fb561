import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY3, GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../views/Icon';
import { ImageFallback } from '../views/ImageFallback';

type Props = {
  title: ReactNode;
  image?: string | null;
  /** Below the title, each on a line of its own; empty ones are left out. */
  details?: (string | null | undefined | false)[];
  /** Further below. */
  children?: ReactNode;
  /** At the end, such as the quantity. */
  right?: ReactNode;
  onPress?: () => void;
  /** The arrow that leads on; there while the row can be pressed, unless told otherwise. */
  hasArrow?: boolean;
  /** A press on the picture shows it, also where the row itself leads on. */
  hasPreview?: boolean;
  /** Fills the row up to the edges of its card. */
  ground?: string;
};

/** A line of a document, within the card that holds all of them. */
export function LineRow({ title, image, details = [], children, right, onPress, ground, ...props }: Props) {
  const { hasArrow = !!onPress, hasPreview = !onPress } = props;
  return (
    <Touch
      onPress={onPress}
      pressedOpacity={0.7}
      style={[styles.row, ground ? [styles.filled, { backgroundColor: ground }] : null]}
    >
      <ImageFallback uri={image} disabled={!hasPreview || !image} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{title}</Text>
        {details.filter(Boolean).map((text, index) => (
          <Text key={index} style={TextStyles.regularSmallGreyDark}>
            {text}
          </Text>
        ))}
        {children}
      </View>
      {right}
      {hasArrow && <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  filled: { marginHorizontal: -SPACE.l, paddingHorizontal: SPACE.l },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 20 },
});
