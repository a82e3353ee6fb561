import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { storage } from '@/platform/storage';
import { GREEN_LIGHT, GREEN_LIGHT2, SPACE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';

type Props = {
  /** The storage key that remembers the dismissal. */
  name: string;
  title: string;
  text: string;
};

/** An introductory card that stays dismissed on this device once closed. */
export function InfoCard({ name, title, text }: Props) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    void storage.get(name).then((closed) => setShown(!closed));
  }, [name]);
  if (!isShown) return null;

  function close() {
    setShown(false);
    void storage.set(name, '1');
  }
  return (
    <LinearGradient colors={[GREEN_LIGHT, GREEN_LIGHT2]} style={styles.card}>
      <View style={styles.texts}>
        <Text style={TextStyles.bold}>{title}</Text>
        <Text style={TextStyles.regular}>{text}</Text>
      </View>
      <Icon name="x" label="done" onPress={close} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginBottom: SPACE.m, borderRadius: 10 },
  texts: { flex: 1, gap: SPACE.xs, paddingVertical: SPACE.m, paddingLeft: SPACE.l },
});
