import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { GREEN, IMG_LAMP, SPACE, TextStyles } from '@/theme';
import { addDays, isSameOrBefore, newDate } from '@/utils/dates';
import { Button } from '../buttons/Button';
import { ModalGuide } from '../surveys/ModalGuide';

const NEW_FOR_DAYS = 14;

/** A banner that opens the getting-started guide, in a store's first two weeks. */
export function GettingStarted() {
  const { store_id, created_time } = useSelectedStore();
  const [isOpen, setOpen] = useState(false);
  const [now] = useState(() => new Date());
  const isNew = isSameOrBefore(now, addDays(newDate(created_time), NEW_FOR_DAYS));
  if (!store_id || !isNew) return null;
  return (
    <View style={styles.strip}>
      <Image source={IMG_LAMP} contentFit="contain" style={styles.lamp} />
      <Text style={[TextStyles.regular, styles.text]}>{language.learn_guide}</Text>
      <Button
        title={language.guide}
        onPress={() => setOpen(true)}
        style={styles.green}
        textStyle={TextStyles.smallBoldWhite}
        containerStyle={styles.button}
      />
      <ModalGuide steps isVisible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    backgroundColor: '#FFFBE5',
  },
  lamp: { width: 40, height: 40 },
  text: { flex: 1 },
  button: { height: 34 },
  green: { backgroundColor: GREEN },
});
