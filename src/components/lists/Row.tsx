import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { GRAY1, PRIMARY_COLOR, SHADOW, TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { ImageFallback } from '../media/ImageFallback';
import { liftable } from '../sorting/lifting';

type Props = {
  title?: string;
  subtitle?: string | null;
  /** The URL of a leading image; null shows the placeholder. */
  image?: string | null;
  left?: ReactNode;
  right?: ReactNode;
  /** A separate button at the right edge, outside the row's own press target. */
  aside?: ReactNode;
  /** Rendered below the subtitle. */
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  /** For sortable lists: a long press starts a drag instead of calling `onPress`. */
  isSortable?: boolean;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The standard list row: a card with title, subtitle and optional image and accessories. */
export function Row({ title, subtitle, image, left, right, aside, children, ...props }: Props) {
  const { isSelected, isSortable, style, ...touch } = props;
  const card = (
    <Touch
      {...touch}
      {...(isSortable && liftable)}
      aria-selected={isSelected}
      pressedOpacity={0.8}
      style={[styles.card, isSelected && styles.selected, Boolean(aside) && styles.beside, style]}
    >
      {left}
      {image !== undefined && <ImageFallback uri={image} disabled={!image} style={styles.image} />}
      <View style={styles.texts}>
        {title !== undefined && (
          <Text numberOfLines={2} style={TextStyles.semiBold}>
            {title}
          </Text>
        )}
        {subtitle ? (
          <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
            {subtitle}
          </Text>
        ) : null}
        {children}
      </View>
      {right}
    </Touch>
  );
  if (!aside) return card;
  return (
    <View>
      {card}
      <View style={styles.aside}>{aside}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 12,
    marginBottom: 10,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: GRAY1,
    backgroundColor: WHITE,
    ...SHADOW.soft,
  },
  beside: { paddingRight: 52 },
  aside: { position: 'absolute', top: 0, bottom: 10, right: 6, justifyContent: 'center' },
  selected: { borderColor: PRIMARY_COLOR, backgroundColor: '#0078CE1A' },
  image: { width: 44, height: 44, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
