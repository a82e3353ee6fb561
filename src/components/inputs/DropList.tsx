import { useEffect, type ReactNode, type RefObject } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { nativeDriver } from '@/platform/animation';
import { Floating } from '@/platform/Floating';
import { GRAY1, SHADOW, TextStyles, WHITE } from '@/theme';
import { useAnimatedValue } from '../hooks/useAnimatedValue';
import { OPTION_HEIGHT } from './InputListItem';

type Props<Item> = {
  anchor: RefObject<View | null>;
  items: readonly Item[];
  children: (item: Item, index: number) => ReactNode;
  maxHeight: number;
  opensUp?: boolean;
  keepsKeyboard?: boolean;
  onClose: () => void;
};

/** The open list of a field, over whatever is next to it. */
export function DropList<Item>({ anchor, items, children, maxHeight, ...floating }: Props<Item>) {
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: nativeDriver }).start();
  }, [opacity]);
  return (
    <Floating
      anchor={anchor}
      height={Math.min(maxHeight, OPTION_HEIGHT * Math.max(1, items.length))}
      {...floating}
    >
      <Animated.View role="menu" style={[styles.card, { opacity }]}>
        {items.length > 0 ? (
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={{ maxHeight }}>
            {items.map(children)}
          </ScrollView>
        ) : (
          <View style={styles.none}>
            <Text style={TextStyles.regularGrey}>{language.no_data}</Text>
          </View>
        )}
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: GRAY1,
    backgroundColor: WHITE,
    overflow: 'hidden',
    ...SHADOW.raised,
  },
  none: { minHeight: OPTION_HEIGHT, justifyContent: 'center', paddingHorizontal: 12 },
});
