import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE, TextStyles } from '@/theme';

const LASTS = 5000;

/** An error dialog that closes by itself. Render it where it can cover the form that raised the error. */
export function useErrorDialog() {
  const [refusal, setRefusal] = useState<{ text: string }>();
  const close = () => setRefusal(undefined);
  useEffect(() => {
    if (!refusal) return undefined;
    const timer = setTimeout(close, LASTS);
    return () => clearTimeout(timer);
  }, [refusal]);
  return {
    /** A form's save may return this, as it has sent nothing. */
    refuse(text: string): undefined {
      setRefusal({ text });
    },
    refusal: (
      <Modal isVisible={refusal !== undefined} onClose={close} backdropOpacity={0.4}>
        <View style={styles.card}>
          <Icon name="x-circle" size={28} color={RED} />
          <View style={styles.texts}>
            <Text role="heading" style={TextStyles.bold1}>
              {language.modGlobal.error}
            </Text>
            <Text style={TextStyles.regular}>{refusal?.text}</Text>
          </View>
          <Icon name="x" label="done" onPress={close} />
        </View>
      </Modal>
    ),
  };
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, padding: SPACE.m },
  texts: { flex: 1, gap: 2 },
});
