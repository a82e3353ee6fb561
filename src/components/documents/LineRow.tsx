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
  onPress?: () => void;
  /** The arrow that leads on; there while the row can be pressed, unless told otherwise. */
  hasArrow?: boolean;
};

/** A line of a document, within the card that holds all of them. */
export function LineRow({ title, image, details = [], children, onPress, hasArrow = !!onPress }: Props) {
  return (
    <Touch onPress={onPress} pressedOpacity={0.7} style={styles.row}>
      <ImageFallback uri={image} disabled={!!onPress || !image} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{title}</Text>
        {details.map(
          (text, index) =>
            text && (
              <Text key={index} style={TextStyles.regularSmallGreyDark}>
                {text}
              </Text>
            ),
        )}
        {children}
      </View>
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
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 20 },
});
