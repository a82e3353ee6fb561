import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GET_ATTENDANCE_SHIFT_ACTION, type PlannedShift, type ShiftRecord } from '@/actions/ServiceFacade';
import { EditIcon, Modal, SwitchLabel, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10, GRAY3, SPACE, TextStyles, WHITE1 } from '@/theme';
import { BottomSheetSelectShift } from './BottomSheetSelectShift';
import type { PlanDay } from './employee';

type Props = {
  use: { value: boolean; onSwitch: (on: boolean) => void };
  plan: readonly PlanDay[];
  onChange: (day: PlanDay, shifts: PlannedShift[]) => void;
};

/** The shifts of each weekday. Switching the plan off keeps the selection. */
export function ShiftPlan({ use, plan, onChange }: Props) {
  const shifts = useRecord<ShiftRecord[]>(() => GET_ATTENDANCE_SHIFT_ACTION());
  const [day, setDay] = useState<PlanDay>();
  const close = () => setDay(undefined);
  return (
    <>
      <SwitchLabel label={language.advanceShift} desc={language.enableTriggerDesc} {...use} />
      {use.value && (
        <View>
          {plan.map((entry) => (
            <View key={entry.id} style={styles.day}>
              <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
                {entry.name}
              </Text>
              <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.shifts}>
                {entry.shifts.map((shift, index) => (
                  <Text key={index} style={[TextStyles.smallSemiBold, styles.shift]}>
                    {shift.name}
                  </Text>
                ))}
                {entry.shifts.length === 0 && (
                  <Text style={[TextStyles.smallSemiBoldGreyDark, styles.shift, styles.none]}>
                    {language.auto}
                  </Text>
                )}
              </ScrollView>
              <EditIcon onPress={() => setDay(entry)} />
            </View>
          ))}
        </View>
      )}
      <Modal place="bottom" isVisible={day !== undefined} onClose={close} backdropOpacity={0.4}>
        {day && (
          <BottomSheetSelectShift
            key={day.id}
            day={day.name}
            shifts={shifts}
            value={day.shifts}
            onChange={(chosen) => onChange(day, chosen)}
            onClose={close}
          />
        )}
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  day: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  name: { flex: 1 },
  strip: { flexGrow: 0, maxWidth: '50%' },
  shifts: { gap: SPACE.xs },
  shift: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 5, borderWidth: 1, borderColor: GRAY10 },
  none: { borderColor: WHITE1, backgroundColor: WHITE1 },
});
