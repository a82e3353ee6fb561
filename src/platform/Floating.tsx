import { useEffect, useState } from 'react';
import { Keyboard, Modal, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GAP, isAbove, type FloatingProps } from './floatingPlace';

type Box = { top: number; bottom: number; left: number; width: number };

/** What hangs on a control and lies over whatever is next to it. */
export function Floating(props: FloatingProps) {
  const { anchor, keepsKeyboard, onClose, children } = props;
  const window = useWindowDimensions();
  const [box, setBox] = useState<Box>();
  useEffect(() => {
    const measure = () =>
      anchor.current?.measureInWindow((left, top, width, height) =>
        setBox({ left, top, width, bottom: top + height }),
      );
    measure();
    // The page moves with the keyboard.
    const ends = (['keyboardDidShow', 'keyboardDidHide'] as const).map((event) =>
      Keyboard.addListener(event, measure),
    );
    return () => ends.forEach((end) => end.remove());
  }, [anchor, window.width, window.height]);
  if (!box) return null;

  const isUp = isAbove(box, Keyboard.metrics()?.screenY ?? window.height, props);
  if (keepsKeyboard)
    return <View style={[styles.inPlace, isUp ? styles.above : styles.below]}>{children}</View>;
  const place = isUp ? { bottom: window.height - box.top + GAP } : { top: box.bottom + GAP };
  return (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <Pressable style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={[styles.overAll, { left: box.left, width: box.width }, place]}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  inPlace: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  below: { top: '100%', marginTop: GAP },
  above: { bottom: '100%', marginBottom: GAP },
  overAll: { position: 'absolute' },
});
