import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY3, GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';

type Props = {
  title: ReactNode;
  image?: string | null;
  /** Lines below the title; empty ones are skipped. */
  details?: (string | null | undefined | false)[];
  /** Rendered below the details. */
  children?: ReactNode;
  right?: ReactNode;
  onPress?: () => void;
  /** Shows a chevron. Defaults to true when the row is pressable. */
  hasArrow?: boolean;
  /** Tapping the image opens a preview. Defaults to true when the row is not pressable. */
  hasPreview?: boolean;
  /** Background colour, extended to the edges of the card. */
  backgroundColor?: string;
};

/** One line item of a document. */
export function LineRow({
  title,
  image,
  details = [],
  children,
  right,
  onPress,
  backgroundColor,
  ...props
}: Props) {
  const { hasArrow = !!onPress, hasPreview = !onPress } = props;
  return (
    <Touch
      onPress={onPress}
      pressedOpacity={0.7}
      style={[styles.row, backgroundColor ? [styles.filled, { backgroundColor }] : null]}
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
