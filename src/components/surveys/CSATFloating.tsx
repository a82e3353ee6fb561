/*
 * Pins a round button to the lower right corner, with a speech bubble beside it that invites the
 * user to rate the app. Pressing the button hides the bubble and navigates to the survey screen,
 * while the bubble's own cross hides just the bubble. That choice lives in local state, so the
 * bubble is back when the component is mounted anew.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { RED, SHADOW, TextStyles, VENTABLACK, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useScreen } from '../hooks/useScreen';
import { Icon } from '../media/Icon';
import { lazyComponent } from '../layout/lazyComponent';

/**
 * Loaded on demand, because the `Face` module imports the animations of both surveys.
 */
const Face = lazyComponent(async () => (await import('./Face')).Face);

/** A floating button that opens the customer satisfaction survey. */
export function CSATFloating() {
  const { bottom } = useSafeAreaInsets();
  // On a tablet the bubble is at most 310 wide, otherwise three quarters of the screen: 300 on a
  // screen 400 wide.
  const { width, isTablet } = useScreen();
  const [isSpeaking, setSpeaking] = useState(true);
  function open() {
    // Hidden before leaving, so the bubble is gone if this component is still mounted when the
    // user returns.
    setSpeaking(false);
    NavigationService.navigate('CSAT_SCREEN');
  }
  // The safe area inset is added to the margin, so an inset of 34 puts the button 46 above the
  // bottom edge.
  return (
    <View style={[styles.place, { bottom: bottom + 12 }]}>
      {isSpeaking && (
        <View style={[styles.bubble, { maxWidth: isTablet ? 310 : width * 0.75 }]}>
          <Text style={[TextStyles.regularWhite, styles.text]}>{language.csatHeadline}</Text>
          <Icon
            name="x-circle"
            color={WHITE}
            label="cancel"
            onPress={() => setSpeaking(false)}
            container={styles.close}
          />
          <View style={styles.tail} />
        </View>
      )}
      <Touch label="rating" onPress={open} style={styles.button}>
        <Face survey="promotor" name="emoji-happy" size={48} />

        <View style={styles.dot} />
      </Touch>
    </View>
  );
}

/**
 * `box-none` lets touches in the gaps of the row reach the page beneath, while the bubble and
 * button still respond. The `tail` has no content, just borders: with the right one at zero and
 * only the left one coloured, they form a triangle that points at the button. Its offset of -8
 * equals the border width, so it sits just outside the bubble.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 12,
    zIndex: 9999,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    pointerEvents: 'box-none',
  },
  bubble: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: 8,
    backgroundColor: VENTABLACK,
  },
  text: { flexShrink: 1, paddingVertical: 8 },
  close: { width: 36, height: 36 },
  tail: {
    position: 'absolute',
    right: -8,
    borderWidth: 8,
    borderRightWidth: 0,
    borderColor: 'transparent',
    borderLeftColor: VENTABLACK,
  },
  button: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE,
    ...SHADOW.raised,
  },
  dot: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: RED,
  },
});
