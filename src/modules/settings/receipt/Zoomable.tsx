import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useScreen } from '@/components/SharedComponents';

export const MAX_ZOOM = 3;

/** In steps of a tenth, since every new width makes the viewer lay out its pages again. */
export const clampPreviewZoom = (zoom: number) => Math.min(MAX_ZOOM, Math.max(1, Math.round(zoom * 10) / 10));

type Props = { zoom: number; onZoom: (zoom: number) => void; children: ReactNode };

/** Widens its content by `zoom`. It handles the pinch itself, because the PDF viewer doesn't report its scale. */
export function Zoomable({ zoom, onZoom, children }: Props) {
  const { width } = useScreen();
  const [zoomAtStart, setZoomAtStart] = useState<number>();
  const base = zoomAtStart ?? zoom;
  const [isPinching, setPinching] = useState(false);
  const countFingers = ({ nativeEvent }: GestureResponderEvent) =>
    setPinching(nativeEvent.touches.length > 1);
  const pinch = Gesture.Pinch()
    .withTestId('pinch')
    .runOnJS(true)
    .onBegin(() => setZoomAtStart(base))
    .onUpdate(({ scale }) => onZoom(clampPreviewZoom(base * scale)))
    .onFinalize(() => setZoomAtStart(undefined));
  return (
    <GestureDetector gesture={pinch}>
      <View
        collapsable={false}
        onTouchStart={countFingers}
        onTouchEnd={countFingers}
        onTouchCancel={countFingers}
        // On Android the scroll views inside would otherwise take the touch before it counts as a pinch.
        style={[styles.fill, { pointerEvents: isPinching ? 'box-only' : 'auto' }]}
      >
        <ScrollView horizontal contentContainerStyle={{ width: width * zoom }}>
          {children}
        </ScrollView>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
