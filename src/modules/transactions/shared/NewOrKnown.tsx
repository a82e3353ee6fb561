import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  isNew: boolean;
  onSwitch: (isNew: boolean) => void;
  /** The field that finds an existing contact. */
  known: ReactNode;
  addText: string;
  /** Shown above the fields for a new contact. */
  heading: string;
  children: ReactNode;
};

/** Switches between picking an existing customer or supplier and entering a new one. */
export function NewOrKnown({ isNew, onSwitch, known, addText, heading, children }: Props) {
  if (!isNew) {
    return (
      <View>
        {known}
        <Link text={addText} onPress={() => onSwitch(true)} />
      </View>
    );
  }
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {heading}
        </Text>
        <Link text={language.cancel} onPress={() => onSwitch(false)} />
      </View>
      {children}
    </>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touch onPress={onPress} style={styles.link}>
    <Text style={TextStyles.semiBoldBlueDark}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { flex: 1 },
  link: { minHeight: 36, alignSelf: 'flex-end', justifyContent: 'center' },
});
