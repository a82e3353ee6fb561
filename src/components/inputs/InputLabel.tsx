import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { GRAY10, GRAY_DARK, GRAY7, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';
import { Field } from './Field';

type Props = Pick<
  TextInputProps,
  'value' | 'placeholder' | 'returnKeyType' | 'onChangeText' | 'onSubmitEditing'
> & {
  label?: string;
  icon?: string;
  iconType?: string;
  onPressMore?: () => void;
};

const sources: Record<string, string> = { Feather: '', MaterialCommunityIcons: 'mci' };

/** The input for one receipt label, with an options button. */
export function InputLabel({ label, icon, iconType = '', onPressMore, ...input }: Props) {
  const source = sources[iconType];
  return (
    <View>
      {label ? <Text style={[TextStyles.regularSmall, styles.label]}>{label}</Text> : null}
      <View style={styles.row}>
        <Field
          container={styles.box}
          left={
            icon && source !== undefined ? (
              <Icon name={icon} source={source} size={24} color={GRAY_DARK} />
            ) : null
          }
        >
          <TextInput
            {...input}
            aria-label={label ?? input.placeholder}
            placeholderTextColor={GRAY7}
            autoCapitalize="none"
            autoCorrect={false}
            style={[TextStyles.semiBold1, styles.input]}
          />
        </Field>
        <Icon name="more-vertical" label="more" onPress={onPressMore} container={styles.more} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  row: { flexDirection: 'row', gap: 6 },
  box: { flex: 1 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 42,
    paddingHorizontal: 12,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  more: { width: 44, height: 44, borderWidth: 1, borderColor: GRAY10 },
});
