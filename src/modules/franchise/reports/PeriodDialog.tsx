import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  Icon,
  InputDate,
  MainButton,
  Modal,
  presetPeriod,
  SideButton,
  SwitchBar,
  THIS_MONTH,
  type DateRangeValue,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  applied: DateRangeValue;
  onApply: (range: DateRangeValue) => void;
};

/** 0 is this month, 1 last month. */
const preset = (index: number) => presetPeriod(THIS_MONTH + index)!;

export function PeriodDialog({ isVisible, onClose, applied, onApply }: Props) {
  const [range, setRange] = useState(applied);

  function apply(next: DateRangeValue) {
    onClose();
    onApply(next);
  }

  return (
    <Modal isVisible={isVisible} onClose={onClose} style={styles.dialog}>
      <View style={styles.row}>
        <Text role="heading" style={[TextStyles.semiBold2, styles.grows]}>
          {language.modGlobal.period}
        </Text>
        <Icon name="x" size={20} label="cancel" onPress={onClose} />
      </View>
      <SwitchBar
        bars={[language.thisMonth, language.lastMonth]}
        index={applied.startDate === preset(1).startDate ? 1 : 0}
        onChange={(index, byUser) => byUser && setRange(preset(index))}
      />
      <View style={styles.row}>
        {(['startDate', 'endDate'] as const).map((end) => (
          <InputDate
            key={end}
            title={end === 'startDate' ? language.from : language.to}
            value={range[end]}
            formatText="dd/MM/yyyy"
            onChange={(date) => setRange({ ...range, [end]: date })}
            container={styles.grows}
          />
        ))}
      </View>
      <View style={styles.row}>
        <SideButton
          title={language.default}
          onPress={() => apply(preset(0))}
          containerStyle={styles.button}
        />
        <MainButton title={language.apply} onPress={() => apply(range)} containerStyle={styles.button} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dialog: { gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  grows: { flex: 1 },
  button: { flex: 1, height: 44 },
});
