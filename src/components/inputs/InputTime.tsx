import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { BLACK, GRAY5, GRAY7, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useOnChange } from '../hooks/useOnChange';
import { Field } from './Field';
import { TimeDialog } from './TimeDialog';
import { useLazyDialog } from './useLazyDialog';

type Props = {
  /** "HH:mm", or "HH:MM:SS" for a duration; empty means none. */
  value?: string | null;
  onChange?: (time: string) => void;
  /** Edits a duration with seconds instead of a time of day. */
  duration?: boolean;
  title?: string;
  disabled?: boolean;
  renderRightComponent?: () => ReactNode;
  container?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const MIDNIGHT = '00:00';

export function InputTime(props: Props) {
  const { value = MIDNIGHT, title, disabled } = props;
  const [time, setTime] = useState(value);
  const clock = useLazyDialog();
  useOnChange(value, () => setTime(value));
  const text = time || MIDNIGHT;
  return (
    <Field
      title={title}
      container={props.container}
      rowStyle={props.style}
      isFocused={clock.isOpen}
      isGrey={disabled}
    >
      <Touch
        aria-label={[title, text].filter(Boolean).join(' ')}
        disabled={disabled}
        onPress={clock.open}
        style={styles.press}
      >
        <Text style={[TextStyles.semiBold, styles.text, { color: disabled ? GRAY5 : time ? BLACK : GRAY7 }]}>
          {text}
        </Text>
        {props.renderRightComponent?.()}
      </Touch>
      {clock.number > 0 && (
        <TimeDialog
          key={clock.number}
          isVisible={clock.isOpen}
          onClose={clock.close}
          value={text}
          duration={props.duration}
          onPick={(picked) => {
            setTime(picked);
            props.onChange?.(picked);
          }}
        />
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  press: { flex: 1, minHeight: 42, paddingLeft: 12, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
