import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodSectionRecord } from '@/actions/ServiceFacade';
import { EditIcon, Section, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { windowText } from '../shared/WindowPicker';

type Props = { section: GrabFoodSectionRecord; onRename: () => void; onHours: () => void };

/** Groups days by identical hours, such as "07:00 - 11:00". */
function hoursOf({ days_available }: GrabFoodSectionRecord) {
  const days = new Map<string, string[]>();
  for (const { day_name, times } of days_available ?? []) {
    for (const window of times ?? []) {
      const text = windowText(window);
      days.set(text, [...(days.get(text) ?? []), day_name]);
    }
  }
  return [...days];
}

export function SectionCard({ section, onRename, onHours }: Props) {
  const { partnerMenu } = language;
  const hours = hoursOf(section);
  return (
    <Section title={section.name} action={<EditIcon label="partnerMenu.renameSection" onPress={onRename} />}>
      {hours.length === 0 && <Text style={TextStyles.regular14GreyDark}>{partnerMenu.noHours}</Text>}
      {hours.map(([window, days]) => (
        <View key={window} style={styles.hours}>
          <Text style={TextStyles.semiBold}>{window}</Text>
          <Text style={[TextStyles.regularSmallGreyDark, styles.days]}>{days.join(', ')}</Text>
        </View>
      ))}
      <SideButton
        title={partnerMenu.hours}
        iconBefore={{ name: 'clock', size: 16 }}
        textStyle={TextStyles.semiBold}
        onPress={onHours}
        containerStyle={styles.button}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  hours: { flexDirection: 'row', gap: SPACE.m, paddingVertical: SPACE.xs },
  days: { flex: 1 },
  button: { marginVertical: SPACE.s },
});
