import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { BLACK, GRAY5, GRAY7, PRIMARY_COLOR, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils/dates';
import { Touch } from '../buttons/Touch';
import { useOnChange } from '../hooks/useOnChange';
import { Icon } from '../media/Icon';
import { lazyComponent } from '../layout/lazyComponent';
import { Field } from './Field';
import { readDay } from './periods';
import { useLazyDialog } from './useLazyDialog';

// Lazy: the calendar is heavy, and many forms never open it.
const DateDialog = lazyComponent(async () => (await import('./DateDialog')).DateDialog);

type Props = {
  /** A date in the service's format; empty for none. */
  value?: string | null;
  onChange?: (date: string) => void;
  formatText?: string;
  placeholder?: string;
  title?: string;
  desc?: string;
  errMsg?: string | boolean;
  minimumDate?: string;
  maximumDate?: string;
  disabled?: boolean;
  /** A custom trigger, replacing the text and the calendar button. */
  children?: ReactNode;
  container?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function InputDate(props: Props) {
  const { value, formatText = 'eeee, d MMMM yyyy', placeholder = '', disabled, children } = props;
  const [date, setDate] = useState(value);
  const calendar = useLazyDialog();
  useOnChange(value, () => setDate(value));
  const text = date ? formatWithLocale(readDay(date), formatText) : '';
  return (
    <Field
      title={props.title}
      desc={props.desc}
      errMsg={props.errMsg}
      container={props.container}
      rowStyle={props.style}
      isFocused={calendar.isOpen}
      isGrey={disabled}
    >
      {children ? (
        <Touch aria-label={props.title} disabled={disabled} onPress={calendar.open} style={styles.press}>
          {children}
        </Touch>
      ) : (
        <>
          <Text
            numberOfLines={2}
            style={[TextStyles.semiBold, styles.text, { color: disabled ? GRAY5 : text ? BLACK : GRAY7 }]}
          >
            {text || placeholder}
          </Text>
          <Icon
            name="calendar-blank"
            source="mci"
            size={20}
            color={PRIMARY_COLOR}
            label="choose_date"
            disabled={disabled}
            onPress={calendar.open}
          />
        </>
      )}
      {calendar.number > 0 && (
        <DateDialog
          key={calendar.number}
          isVisible={calendar.isOpen}
          onClose={calendar.close}
          minimumDate={props.minimumDate}
          maximumDate={props.maximumDate}
          onPick={(picked) => {
            setDate(picked);
            props.onChange?.(picked);
          }}
        />
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  press: { flex: 1, minHeight: 42, justifyContent: 'center' },
  text: { flex: 1, paddingLeft: 12 },
});
