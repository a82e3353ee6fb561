import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { neverTakesFocus } from '@/platform/textField';
import { toast, type Toast } from '@/state/overlays';
import { GREEN, GREEN_LIGHT, RED, RED_LIGHT2, SHADOW, TextStyles } from '@/theme';
import { usePresence } from '../hooks/usePresence';
import { useScreen } from '../hooks/useScreen';
import { Icon } from '../media/Icon';

type Look = { backgroundColor: string; color: string; icon: string; text: object; isPassable?: true };

const card = (look: Look) =>
  function ToastCard({ props }: Pick<Toast, 'props'>) {
    const { top } = useSafeAreaInsets();
    const { sideMargin } = useScreen();
    return (
      <View
        role="alert"
        style={[
          styles.card,
          look.isPassable && styles.passable,
          { backgroundColor: look.backgroundColor, marginTop: 8 + top, marginHorizontal: sideMargin || 16 },
        ]}
      >
        {/* Android ignores `pointerEvents` on a text. */}
        <View style={styles.text}>
          <Text numberOfLines={4} style={look.text}>
            {props.desc}
          </Text>
        </View>
        <Icon name={look.icon} color={look.color} onPress={toast.hide} label="done" container={styles.icon} />
      </View>
    );
  };

export const ErrorToast = card({
  backgroundColor: RED_LIGHT2,
  color: RED,
  icon: 'x',
  text: TextStyles.semiBoldRed,
});
export const SuccessToast = card({
  backgroundColor: GREEN_LIGHT,
  color: GREEN,
  icon: 'check',
  text: TextStyles.semiBoldGreen,
  isPassable: true,
});

/** Renders the current toast at the top of the window. */
export function ToastLayer() {
  const current = toast.useContent();
  const [lastToast, setLastToast] = useState(current);
  if (current && current !== lastToast) setLastToast(current);
  const { isDrawn, progress } = usePresence(current !== null, 200, 150);
  if (!isDrawn || !lastToast) return null;
  const Card = lastToast.type === 'error' ? ErrorToast : SuccessToast;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  return (
    <Animated.View
      {...neverTakesFocus}
      style={[styles.layer, { opacity: progress, transform: [{ translateY }] }]}
    >
      <Card props={lastToast.props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1_000_001, pointerEvents: 'box-none' },
  card: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderRadius: 6,
    ...SHADOW.card,
  },
  // After a save, the header below can be used at once; after a refusal, that would discard what was typed.
  // The tick stands beside the header's last button.
  passable: { pointerEvents: 'box-none', paddingRight: 46 },
  text: { flex: 1, pointerEvents: 'none' },
  icon: { width: 24, height: 24, marginLeft: 6 },
});
