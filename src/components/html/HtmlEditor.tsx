import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlPage } from '@/platform/HtmlPage';
import { GRAY10 } from '@/theme';
import { editorPage } from './htmlPage';

type Props = {
  /** What the text is when the editor opens. */
  start: string;
  /** The whole text, at each change. */
  onChange: (html: string) => void;
  isLocked?: boolean;
};

/** Writes a formatted text. */
export function HtmlEditor({ start, onChange, isLocked = false }: Props) {
  const [page] = useState(() => editorPage(start, isLocked));
  return (
    <View style={styles.box}>
      <HtmlPage html={page} onMessage={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    minHeight: 360,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
