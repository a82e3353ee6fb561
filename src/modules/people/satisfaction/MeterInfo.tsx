import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { GREEN_LIGHT, GREEN_LIGHT2, SPACE, TextStyles } from '@/theme';

const CLOSED = 'customerSatisfactionMeterInfo';

/** Says where the ratings come from, until the user has closed it on this device. */
export function MeterInfo() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    void storage.get(CLOSED).then((closed) => setShown(!closed));
  }, []);
  if (!isShown) return null;

  function close() {
    setShown(false);
    void storage.set(CLOSED, '1');
  }
  const [title, body] = language.customer_satisfaction_1;
  return (
    <LinearGradient colors={[GREEN_LIGHT, GREEN_LIGHT2]} style={styles.card}>
      <View style={styles.texts}>
        <Text style={TextStyles.bold}>{title}</Text>
        <Text style={TextStyles.regular}>{body}</Text>
      </View>
      <Icon name="x" label="done" onPress={close} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginBottom: SPACE.m, borderRadius: 10 },
  texts: { flex: 1, gap: SPACE.xs, paddingVertical: SPACE.m, paddingLeft: SPACE.l },
});
