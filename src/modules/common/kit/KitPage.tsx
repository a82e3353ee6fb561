import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DetailHeader, SwitchBar } from '@/components/SharedComponents';
import { WHITE } from '@/theme';
import { DialogsShown } from './DialogsShown';
import { InputsShown } from './InputsShown';
import { ViewsShown } from './ViewsShown';

const sections = { Inputs: InputsShown, Dialogs: DialogsShown, Views: ViewsShown };
const names = Object.keys(sections) as (keyof typeof sections)[];

/** Every part of the kit at a glance, for those who develop. */
export function KitPage() {
  const [index, setIndex] = useState(0);
  const Section = sections[names[index] ?? 'Inputs'];
  return (
    <View style={styles.page}>
      <DetailHeader title="Kit" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <SwitchBar bars={names} index={index} onChange={setIndex} />
        <Section />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  content: { padding: 16, gap: 16, paddingBottom: 120 },
});
