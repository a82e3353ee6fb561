import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { HtmlPage } from '@/platform/ui/HtmlPage';
import { GRAY3, GRAY5, RED, SPACE, WHITE } from '@/theme';

type Props = {
  isEmpty: boolean;
  /** Called with the whole drawing as an image after each stroke, and with undefined on clear. */
  onDraw: (picture: string | undefined) => void;
};

export function SignaturePad({ isEmpty, onDraw }: Props) {
  const [sheet, setSheet] = useState(0);
  function clear() {
    setSheet(sheet + 1);
    onDraw(undefined);
  }
  return (
    <View style={styles.frame}>
      <View style={styles.strip}>
        {!isEmpty && <Icon name="x" color={RED} label="delete" onPress={clear} />}
      </View>
      <HtmlPage key={sheet} html={paper} onMessage={onDraw} onRestart={clear} style={styles.pad} />
      <View style={styles.line} />
    </View>
  );
}

const paper = `<!doctype html>
<html><head><meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<style>html, body { margin: 0; height: 100%; overflow: hidden } canvas { width: 100%; height: 100%; touch-action: none; display: block }</style>
</head><body><canvas></canvas><script>
  const canvas = document.querySelector('canvas');
  const pen = canvas.getContext('2d');
  const FINE = 2;
  let isDown = false;
  function fresh() {
    canvas.width = innerWidth * FINE;
    canvas.height = innerHeight * FINE;
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    Object.assign(pen, { lineWidth: 3 * FINE, lineCap: 'round', lineJoin: 'round' });
  }
  const draw = (event) => {
    pen.lineTo(event.offsetX * FINE, event.offsetY * FINE);
    pen.stroke();
  };
  canvas.onpointerdown = (event) => {
    if (!canvas.width || canvas.width < 10) fresh();
    isDown = true;
    canvas.setPointerCapture(event.pointerId);
    pen.beginPath();
    pen.moveTo(event.offsetX * FINE, event.offsetY * FINE);
    draw(event);
  };
  canvas.onpointermove = (event) => isDown && draw(event);
  canvas.onpointerup = canvas.onpointercancel = () => {
    if (!isDown) return;
    isDown = false;
    window.ReactNativeWebView.postMessage(canvas.toDataURL('image/jpeg', 1));
  };
  fresh();
</script></body></html>`;

const styles = StyleSheet.create({
  frame: {
    height: 220,
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GRAY5,
    backgroundColor: WHITE,
  },
  strip: { height: 36, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: SPACE.s },
  pad: { flex: 1 },
  line: { height: 1, marginHorizontal: SPACE.l, marginBottom: SPACE.l, backgroundColor: GRAY3 },
});
