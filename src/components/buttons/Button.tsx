import { use, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BLACK, GRAY10, GRAY2, GRAY_TEXT, PRIMARY_COLOR, RED, RED_LIGHT, SHADOW, TextStyles } from '@/theme';
import { Icon, type IconProps } from '../views/Icon';
import { hitSlopFor } from './hitSlop';
import { Touch } from './Touch';
import { MainButtonsDisabled } from './waiting';

export type ButtonProps = {
  title?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** Raised: a soft shadow and a thin outline. */
  isShadow?: boolean;
  iconBefore?: IconProps;
  iconAfter?: IconProps;
  imageBefore?: ReactNode;
  imageAfter?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The height that a raised button's border takes from its face, once rounded up to whole pixels. */
const OUTLINE = 2;

export function Button(props: ButtonProps) {
  const { title, disabled, isShadow, iconBefore, iconAfter, style, textStyle } = props;
  const radius = StyleSheet.flatten(style)?.borderRadius ?? 5;
  const { height } = StyleSheet.flatten<ViewStyle>([styles.box, props.containerStyle]);
  const faceHeight = isShadow && typeof height === 'number' ? height - OUTLINE : height;
  const icon = (given?: IconProps) =>
    given && (
      <Icon
        {...given}
        container={[styles.icon, given.container]}
        color={disabled ? GRAY2 : (given.color ?? BLACK)}
      />
    );
  return (
    <View
      style={[
        styles.box,
        isShadow && !disabled && [styles.raised, { borderRadius: radius }],
        props.containerStyle,
      ]}
    >
      <Touch
        testID={props.testID}
        disabled={disabled}
        hitSlop={hitSlopFor({ height: faceHeight })}
        onPress={props.onPress}
        onLongPress={props.onLongPress}
        style={[styles.face, style, isShadow && styles.plain, disabled && styles.disabled]}
      >
        {icon(iconBefore)}
        {props.imageBefore}
        {typeof title === 'string' ? (
          <Text
            numberOfLines={1}
            style={[styles.title, TextStyles.bold1, textStyle, disabled && { color: GRAY_TEXT }]}
          >
            {title}
          </Text>
        ) : (
          title
        )}
        {icon(iconAfter)}
        {props.imageAfter}
      </Touch>
    </View>
  );
}

/** The usual button of a page: white on the main colour. */
export function MainButton(props: ButtonProps) {
  const waits = use(MainButtonsDisabled);
  return (
    <Button
      {...props}
      disabled={props.disabled || waits}
      textStyle={[TextStyles.bold1White, props.textStyle]}
    />
  );
}

/** The second choice beside it: white, raised. */
export function SideButton(props: ButtonProps) {
  return <Button isShadow {...props} style={[styles.white, props.style]} />;
}

/** Adds a row to what stands around it. */
export const PlusButton = (props: ButtonProps) => (
  <SideButton
    iconBefore={{ name: 'plus', color: PRIMARY_COLOR }}
    textStyle={[TextStyles.semiBold, { color: PRIMARY_COLOR }]}
    {...props}
  />
);

/** Takes a record away: red, with a bin. */
export function DeleteButton(props: ButtonProps) {
  return (
    <Button
      iconBefore={{ name: 'trash-2', size: 16, color: RED }}
      {...props}
      style={[styles.delete, props.style]}
      textStyle={[TextStyles.semiBoldRed, props.textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { height: 40, maxWidth: '100%' },
  icon: { width: 30 },
  title: { flexShrink: 1 },
  raised: { borderWidth: 0.5, borderColor: GRAY10, ...SHADOW.soft },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4.5,
    backgroundColor: PRIMARY_COLOR,
    paddingHorizontal: 10,
  },
  plain: { borderWidth: 0 },
  white: { backgroundColor: '#FFFFFF' },
  delete: { backgroundColor: RED_LIGHT },
  disabled: { borderRadius: 5, backgroundColor: '#33333314', paddingHorizontal: 10 },
});
