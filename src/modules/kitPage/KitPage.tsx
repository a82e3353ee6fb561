import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DetailHeader, FocusedStatusBar, PillBar } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';
import { SPACE, WHITE } from '@/theme';
import { DialogsShown } from './DialogsShown';
import { FormsShown } from './FormsShown';
import { InputsShown } from './InputsShown';
import { RecordsShown } from './RecordsShown';
import { ScreensShown } from './ScreensShown';
import { ViewsShown } from './ViewsShown';

const sections = {
  Inputs: InputsShown,
  Dialogs: DialogsShown,
  Views: ViewsShown,
  Forms: FormsShown,
  Records: RecordsShown,
  Screens: ScreensShown,
};
type Name = keyof typeof sections;
const options = (Object.keys(sections) as Name[]).map((name) => ({ id: name, name }));

export function KitPage() {
  const [name, setName] = useState<Name>('Inputs');
  const Section = sections[name];
  return (
    <View style={styles.page}>
      <FocusedStatusBar style="dark" />
      <DetailHeader title="Kit" isDefault={false} onBack={NavigationService.goBack} />
      <PillBar options={options} chosen={name} onChoose={({ id }) => setName(id)} style={styles.names} />
      {name === 'Screens' ? (
        <Section />
      ) : (
        <ScrollView key={name} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Section />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  names: { marginVertical: SPACE.s },
  content: { padding: SPACE.l, gap: SPACE.xl, paddingBottom: 120 },
});
