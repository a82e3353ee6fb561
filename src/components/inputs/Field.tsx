import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
  type ViewInstance,
} from 'react-native';
import { keepsFocus } from '@/platform/textField';
import { GRAY10, GRAY3, PRIMARY_COLOR, RED, TextStyles, WHITE } from '@/theme';
import { ButtonsWait } from '../buttons/ButtonsWait';
import { EditIcon } from '../media/Icon';

export type FieldLook = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A hint under the field. */
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
  /** Turns the border red. A string is also shown below the field while that is not focused. */
  errMsg?: string | boolean;
  container?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
};

type Props = FieldLook & {
  isFocused?: boolean;
  /** The disabled look. */
  isGrey?: boolean;
  /** Adds a pencil button that unlocks the field. */
  onUnlock?: () => void;
  /** Rendered between the box and the hint. */
  counter?: ReactNode;
  /** The open drop-down list. */
  dropped?: ReactNode;
  boxRef?: Ref<ViewInstance>;
  /** Rendered inside the box, on either side of the input. */
  left?: ReactNode;
  right?: ReactNode;
  children?: ReactNode;
  /** Rendered last, below the error. */
  foot?: ReactNode;
  testID?: string;
};

/**
 * The frame that all inputs share: title, bordered box, hint and error. Never toggle `zIndex`, `opacity`,
 * `overflow` or `transform` on an ancestor of a focused input: on devices that reparents the native view, and
 * it loses focus.
 */
export function Field({ boxRef, ...props }: Props) {
  const { title, desc, errMsg, isFocused, isGrey, onUnlock, dropped } = props;
  return (
    <ButtonsWait value={false}>
      <View testID={props.testID} style={props.container}>
        {title ? (
          <Text style={[TextStyles.smallSemiBold, styles.title, props.titleStyle]}>{title}</Text>
        ) : null}
        <View
          ref={boxRef}
          {...keepsFocus}
          style={[
            styles.box,
            isGrey && styles.grey,
            Boolean(errMsg) && styles.wrong,
            isFocused && styles.focused,
            props.rowStyle,
          ]}
        >
          {props.left}
          {props.children}
          {onUnlock && <EditIcon onPress={onUnlock} />}
          {props.right}
          {dropped}
        </View>
        {props.counter}
        {desc ? <Text style={[TextStyles.regularTinyGray, styles.note, props.descStyle]}>{desc}</Text> : null}
        {typeof errMsg === 'string' && errMsg && !isFocused ? (
          <Text role="alert" style={[TextStyles.regularTinyRed, styles.note]}>
            {errMsg}
          </Text>
        ) : null}
        {props.foot}
      </View>
    </ButtonsWait>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 6 },
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GRAY10,
    backgroundColor: WHITE,
  },
  grey: { backgroundColor: GRAY3 },
  wrong: { borderColor: RED },
  focused: { borderColor: PRIMARY_COLOR },
  note: { marginTop: 4 },
});
