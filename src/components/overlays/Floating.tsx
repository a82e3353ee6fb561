import { useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { measureInWindow, OutsidePress } from '@/platform/anchor';
import { neverTakesFocus } from '@/platform/textField';
import { useBackHandler } from '../hooks/useBackHandler';
import { useKeyboardTop } from '../hooks/useKeyboardTop';
import { Portal } from './Portal';

type Props = {
  /** The control that it opens from; it is as wide as that. */
  anchor: RefObject<View | null>;
  /** Its expected height: it opens upwards where that doesn't fit below and there is more room above. */
  height: number;
  opensUp?: boolean;
  /** The anchor is a text field, whose keyboard has to stay. */
  keepsKeyboard?: boolean;
  onClose: () => void;
  children: ReactNode;
};

const GAP = 4;
const MARGIN = 8;

/** Draws its children next to a control, over everything around it. The focus stays on the control. */
export const Floating = (props: Props) => (
  <Portal>
    <Anchored {...props} />
  </Portal>
);

function Anchored({ anchor, height, opensUp = true, keepsKeyboard, onClose, children }: Props) {
  const layer = useRef<View>(null);
  const content = useRef<View>(null);
  const box = useAnchorBox(anchor, layer);
  const keyboardTop = useKeyboardTop();
  useBackHandler(true, onClose);

  function place({ left, width, top, bottom, layerHeight }: Box) {
    const roomBelow = (keyboardTop ?? layerHeight) - bottom;
    const isAbove = opensUp && roomBelow < height + GAP + MARGIN && top > roomBelow;
    return { left, width, ...(isAbove ? { bottom: layerHeight - top + GAP } : { top: bottom + GAP }) };
  }

  return (
    <View ref={layer} collapsable={false} style={styles.layer}>
      <OutsidePress inside={[anchor, content]} keepsKeyboard={keepsKeyboard} onPress={onClose} />
      {box && (
        <View ref={content} {...neverTakesFocus} style={[styles.content, place(box)]}>
          {children}
        </View>
      )}
    </View>
  );
}

type Box = { left: number; width: number; top: number; bottom: number; layerHeight: number };

/** The anchor's place in the layer. Measured at each frame: no event tells that a scroll or a sheet moved it. */
function useAnchorBox(anchor: RefObject<View | null>, layer: RefObject<View | null>) {
  const [box, setBox] = useState<Box>();
  useLayoutEffect(() => {
    let frame: number;
    let last: Box | undefined;
    function follow() {
      measureInWindow(layer.current, (origin) =>
        measureInWindow(anchor.current, ({ x, y, width, height }) => {
          const top = y - origin.y;
          const next = { left: x - origin.x, width, top, bottom: top + height, layerHeight: origin.height };
          if (!shallowEqual(last, next)) setBox(next);
          last = next;
        }),
      );
      frame = requestAnimationFrame(follow);
    }
    follow();
    return () => cancelAnimationFrame(frame);
  }, [anchor, layer]);
  return box;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  content: { position: 'absolute' },
});
