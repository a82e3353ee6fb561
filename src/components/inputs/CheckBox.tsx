import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { GRAY2, PRIMARY_COLOR, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useOnChange } from '../hooks/useOnChange';
import { Icon } from '../media/Icon';

type Props = {
  value?: boolean;
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  /** Fully controlled: changes only with `value`, for a tick whose save may be rejected. */
  isControlled?: boolean;
  label?: string;
  /** Accessibility label for when there is no `label`. */
  'aria-label'?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  container?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Toggles immediately, without waiting for `value`, unless `isControlled` is set. */
export function CheckBox({ value = false, onChange, disabled, label, ...props }: Props) {
  const [isTicked, setTicked] = useState(value);
  useOnChange(value, () => setTicked(value));

  function flip() {
    onChange?.(!isTicked);
    if (!props.isControlled) setTicked(!isTicked);
  }

  return (
    <View style={[styles.row, props.container]}>
      <Touch
        role="checkbox"
        aria-checked={isTicked}
        aria-label={label ?? props['aria-label']}
        testID={props.testID}
        disabled={disabled}
        pressedOpacity={0.7}
        onPress={flip}
        style={[styles.box, isTicked && styles.ticked, disabled && styles.off, props.style]}
      >
        {isTicked && <Icon name="check" size={16} color={PRIMARY_COLOR} container={styles.tick} />}
      </Touch>
      {label ? <Text style={[TextStyles.regular, styles.label, props.labelStyle]}>{label}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: GRAY2,
  },
  ticked: { borderColor: PRIMARY_COLOR },
  tick: { width: 16, height: 16 },
  off: { opacity: 0.5 },
  label: { flexShrink: 1, marginHorizontal: 8 },
});
