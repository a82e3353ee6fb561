import { StyleSheet, Switch, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BLUE_LIGHT, GRAY2, GRAY3, PRIMARY_COLOR, TextStyles } from '@/theme';
import { Icon, type IconProps } from '../media/Icon';

type Props = {
  label?: string;
  /** Accessibility label for when there is no `label`. */
  'aria-label'?: string;
  desc?: string;
  value?: boolean;
  onSwitch?: (value: boolean) => void;
  disabled?: boolean;
  iconBefore?: IconProps;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A controlled switch with a label and a description. */
export function SwitchLabel(props: Props) {
  const { label, desc, value = false, disabled } = props;
  return (
    <View style={[styles.row, props.style]}>
      {props.iconBefore && <Icon {...props.iconBefore} />}
      {(label || desc) && (
        <View style={styles.texts}>
          <Text style={[TextStyles.semiBold, props.textStyle]}>{label}</Text>
          {desc ? <Text style={TextStyles.regularSmallGrey}>{desc}</Text> : null}
        </View>
      )}
      <Switch
        {...browserColors}
        aria-label={label ?? props['aria-label']}
        testID={props.testID}
        value={value}
        onValueChange={props.onSwitch}
        disabled={disabled}
        thumbColor={value ? PRIMARY_COLOR : GRAY2}
        trackColor={{ true: BLUE_LIGHT, false: GRAY3 }}
        ios_backgroundColor={GRAY3}
        style={disabled && styles.off}
      />
    </View>
  );
}

const browserColors = { activeThumbColor: PRIMARY_COLOR } as object;

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  off: { opacity: 0.5 },
});
