import { useState } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import { BLACK, GRAY10, GRAY5, SHADOW, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useOnChange } from '../hooks/useOnChange';
import { useToday } from '../hooks/useToday';
import { Icon } from '../media/Icon';
import { Field } from './Field';
import {
  ALL_DATES,
  canMovePeriod,
  choiceOf,
  movePeriod,
  periodText,
  presetPeriod,
  TODAY,
  type Period,
  type PeriodChoice,
} from './periods';
import { PeriodSheet } from './PeriodSheet';
import { useLazyDialog } from './useLazyDialog';

type Props = {
  /** The applied period; null means all dates. */
  range?: Period;
  /** The choice tells a preset from dates that were picked by hand or moved; `usePeriod` keeps it. */
  onChange?: (range: Period, choice: PeriodChoice) => void;
  /** 0: a field. 1: a card with previous and next arrows. Anything else: only the title. */
  type?: number;
  /** Index in `PERIODS` of the preset that `range` is, if it is one. */
  filter?: number;
  disableAll?: boolean;
  /** Disallows dates after today. */
  blockAfter?: boolean;
  /** Leaves only the arrows: a press on the card doesn't open the sheet. */
  disableModal?: boolean;
  disabled?: boolean;
  title?: string;
  container?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The date range picker of lists and reports. `usePeriod` holds its period. */
export function InputDateRange(props: Props) {
  const { range = null, type = 0, disableAll, blockAfter = true, disabled, title } = props;
  const today = useToday();
  const first = disableAll ? TODAY : ALL_DATES;
  const [own, setOwn] = useState(range);
  const [active, setActive] = useState<number | undefined>(props.filter ?? first);
  const sheet = useLazyDialog();
  useOnChange(JSON.stringify(range), () => setOwn(range));
  // Dates that were moved keep the step of the preset that they started from.
  useOnChange(props.filter, () => setActive(props.filter ?? active));
  const applied = own ?? presetPeriod(first, today);
  const text = applied ? periodText(applied) : language.all;

  function apply(next: Period, preset: number | undefined) {
    setOwn(next);
    setActive(preset);
    props.onChange?.(next, choiceOf(next, preset, today));
  }

  const arrow = (way: 1 | -1) => (
    <Icon
      name={way === 1 ? 'chevron-right' : 'chevron-left'}
      size={20}
      label={way === 1 ? 'next_period' : 'previous_period'}
      disabled={!applied || !canMovePeriod(applied, active, way, { today, blockAfter })}
      onPress={() => applied && apply(movePeriod(applied.startDate, active ?? first, way, today), active)}
    />
  );

  const isCard = type === 1;
  if (!isCard && type !== 0) return title ? <Text style={TextStyles.smallSemiBold}>{title}</Text> : null;
  return (
    <Field
      title={title}
      container={props.container}
      rowStyle={[isCard && styles.card, props.style]}
      isFocused={!isCard && sheet.isOpen}
      isGrey={disabled}
      left={isCard && !disabled && arrow(-1)}
      right={isCard && !disabled && arrow(1)}
    >
      <Touch
        aria-label={[title, text].filter(Boolean).join(' ')}
        disabled={disabled || (isCard && props.disableModal)}
        pressedOpacity={0.7}
        onPress={sheet.open}
        style={[styles.press, isCard && styles.centred]}
      >
        <Text
          numberOfLines={2}
          style={[TextStyles.semiBold, !isCard && styles.text, { color: disabled ? GRAY5 : BLACK }]}
        >
          {text}
        </Text>
        {!isCard && !disabled && <Icon name={sheet.isOpen ? 'chevron-up' : 'chevron-down'} />}
      </Touch>
      {sheet.number > 0 && (
        <PeriodSheet
          key={sheet.number}
          isVisible={sheet.isOpen}
          onClose={sheet.close}
          applied={applied}
          active={active}
          hasAll={!disableAll}
          blockAfter={blockAfter}
          onApply={apply}
          onReset={() => apply(presetPeriod(first, today), first)}
        />
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 0.5, borderRadius: 10, borderColor: GRAY10, ...SHADOW.soft },
  press: { flex: 1, minHeight: 42, paddingLeft: 12, flexDirection: 'row', alignItems: 'center' },
  centred: { paddingLeft: 0, justifyContent: 'center' },
  text: { flex: 1 },
});
