import { createContext, use, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DialogHost } from '@/platform/DialogHost';
import { SHADOW, VENTABLACK, WHITE } from '@/theme';
import { usePresence } from '../hooks/usePresence';
import { useScreen } from '../hooks/useScreen';
import { Layers } from './Layers';

export type ModalProps = {
  isVisible: boolean;
  /** Closes it by backdrop and back key; without it only the content can. */
  onClose?: () => void;
  /** A card in the middle, a sheet from below, a page, or a page from the right. */
  place?: 'centre' | 'bottom' | 'full' | 'right';
  /** What a touch beside the card does, where that is not closing. */
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  backdropOpacity?: number;
  /** Of the card itself. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID?: string;
};

const Closing = createContext<(() => void) | undefined>(undefined);

/**
 * Closes the dialog around and does something once it is gone: a request, a system screen and an outside link
 * each wait their own time.
 */
export function useCloseThen() {
  const close = use(Closing);
  return (next: () => void, wait = 450) => {
    close?.();
    setTimeout(next, wait);
  };
}

/** The frame of every dialog and sheet. */
export function Modal(props: ModalProps) {
  const { isVisible, onClose, place = 'centre', backdropOpacity = 0.3, children } = props;
  const { isDrawn, progress } = usePresence(isVisible);
  const { width, height, sideMargin } = useScreen();
  const insets = useSafeAreaInsets();
  if (!isDrawn) return null;

  const isPage = place === 'full' || place === 'right';
  const from = { centre: 12, bottom: height / 3, full: height / 4, right: width }[place];
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const card = [
    styles.card,
    place === 'centre' && [styles.centred, { marginHorizontal: sideMargin }],
    place === 'bottom' && [styles.sheet, { marginHorizontal: sideMargin, paddingBottom: insets.bottom }],
    isPage && styles.page,
  ];
  return (
    <DialogHost onBack={() => (props.onBackButtonPress ?? onClose)?.()}>
      <Animated.View
        style={[styles.backdrop, { opacity: Animated.multiply(progress, isPage ? 1 : backdropOpacity) }]}
      />
      <KeyboardAvoidingView
        behavior={Platform.select({ ios: 'padding', android: 'height' })}
        style={[styles.room, place === 'centre' && styles.middle, place === 'bottom' && styles.low]}
      >
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={props.onBackdropPress ?? onClose}
        />
        <Animated.View
          testID={props.testID}
          style={[
            ...card,
            {
              opacity: progress,
              transform: [place === 'right' ? { translateX: offset } : { translateY: offset }],
            },
            props.style,
          ]}
        >
          <Closing value={onClose}>{children}</Closing>
        </Animated.View>
      </KeyboardAvoidingView>
      <Layers />
    </DialogHost>
  );
}

const fill = { position: 'absolute', inset: 0 } as const;

const styles = StyleSheet.create({
  backdrop: { ...fill, backgroundColor: VENTABLACK },
  room: { flex: 1 },
  middle: { justifyContent: 'center', padding: 16 },
  low: { justifyContent: 'flex-end' },
  card: { backgroundColor: WHITE, overflow: 'hidden' },
  centred: { borderRadius: 10, maxHeight: '100%', ...SHADOW.raised },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, maxHeight: '92%', ...SHADOW.raised },
  page: { flex: 1 },
});
