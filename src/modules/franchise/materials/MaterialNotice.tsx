import { StyleSheet, View } from 'react-native';
import { Notice } from '@/components/SharedComponents';
import { SPACE } from '@/theme';
import { useOncePerStore } from '../useOncePerStore';

/** Intro banner above a list; stays dismissed per store. */
export function MaterialNotice({ name, text }: { name: string; text: string }) {
  const { isShown, close } = useOncePerStore(name);
  if (!isShown) return null;
  return (
    <View style={styles.room}>
      <Notice text={text} onClose={close} />
    </View>
  );
}

const styles = StyleSheet.create({ room: { marginBottom: SPACE.m } });
