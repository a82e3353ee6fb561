import { useState, type Ref } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { GRAY10, GRAY5, GRAY7, PRIMARY_COLOR, RED, TextStyles, WHITE } from '@/theme';
import { Icon } from '../views/Icon';

type Props = Pick<
  TextInputProps,
  'value' | 'placeholder' | 'returnKeyType' | 'keyboardType' | 'autoComplete'
> & {
  ref?: Ref<TextInput>;
  title?: string;
  secure?: boolean;
  errMsg?: string | true;
  onChangeText?: (text: string) => void;
  onSubmit?: (text: string) => void;
};

export function Input({ ref, title, secure, errMsg, onChangeText, onSubmit, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  const [isHidden, setHidden] = useState(true);
  return (
    <View>
      {title ? <Text style={[TextStyles.smallSemiBold, styles.title]}>{title}</Text> : null}
      <View
        style={[
          styles.row,
          Boolean(errMsg) && { borderColor: RED },
          isFocused && { borderColor: PRIMARY_COLOR },
        ]}
      >
        <TextInput
          {...input}
          ref={ref}
          aria-label={title ?? input.placeholder}
          secureTextEntry={secure && isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          placeholderTextColor={GRAY7}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onChangeText={onChangeText}
          onSubmitEditing={(event) => onSubmit?.(event.nativeEvent.text)}
          style={[TextStyles.semiBold, styles.input]}
        />
        {secure && (
          <Icon
            name={isHidden ? 'eye-off' : 'eye'}
            color={GRAY5}
            label="show"
            onPress={() => setHidden(!isHidden)}
          />
        )}
      </View>
      {typeof errMsg === 'string' && errMsg && !isFocused ? (
        <Text style={TextStyles.regularTinyRed}>{errMsg}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GRAY10,
    backgroundColor: WHITE,
  },
  input: { flex: 1, minHeight: 42, paddingHorizontal: 12, outlineWidth: 0 },
});
