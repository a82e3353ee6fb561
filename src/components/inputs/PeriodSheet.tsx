import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GRAY1, PRIMARY_COLOR, TextStyles } from '@/theme';
import { FootButton, FootSideButton } from '../buttons/FootButton';
import { Touch } from '../buttons/Touch';
import { useToday } from '../hooks/useToday';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';
import { InputDate } from './InputDate';
import { PERIODS, periodOf, withDay, type Period, type PeriodChoice } from './periods';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  applied: Period;
  /** Index of the highlighted preset; undefined once a date was picked manually. */
  active: number | undefined;
  hasAll: boolean;
  blockAfter: boolean;
  onApply: (period: Period, active: number | undefined) => void;
  onReset: () => void;
};

/** The sheet for choosing a preset period or a custom date range. */
export function PeriodSheet(props: Props) {
  const { isVisible, onClose } = props;
  const today = useToday();
  const [choice, setChoice] = useState<PeriodChoice>();
  const period = choice === undefined ? props.applied : periodOf(choice, today);
  const active = choice === undefined ? props.active : typeof choice === 'number' ? choice : undefined;

  function close(then: () => void) {
    onClose();
    then();
  }

  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.35}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.semiBold2, styles.half]}>
          {language.date}
        </Text>
        <Icon name="x" size={20} label="cancel" onPress={onClose} />
      </View>
      <View style={styles.periods}>
        {PERIODS.map(({ name }, index) =>
          name === 'all' && !props.hasAll ? null : (
            <Touch
              key={name}
              aria-selected={index === active}
              onPress={() => setChoice(index)}
              style={[styles.period, index === active && styles.active]}
            >
              <Text style={index === active ? TextStyles.semiBoldBlueDark : TextStyles.semiBold}>
                {language[name]}
              </Text>
            </Touch>
          ),
        )}
      </View>
      <View style={styles.row}>
        {(['startDate', 'endDate'] as const).map((end) => (
          <InputDate
            key={end}
            title={end === 'startDate' ? language.from : language.until}
            value={period?.[end] ?? ''}
            formatText="dd/MM/yyyy"
            maximumDate={props.blockAfter ? today : undefined}
            onChange={(date) => setChoice(withDay(period, end, date))}
            container={styles.half}
          />
        ))}
      </View>
      <View style={[styles.row, styles.buttons]}>
        <FootSideButton title={language.default} onPress={() => close(props.onReset)} />
        <FootButton title={language.apply} onPress={() => close(() => props.onApply(period, active))} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: 8, paddingLeft: 16 },
  periods: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16, columnGap: 12 },
  period: {
    width: '47%',
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: GRAY1,
  },
  active: { borderColor: PRIMARY_COLOR },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  half: { flex: 1 },
  buttons: { paddingBottom: 16 },
});
