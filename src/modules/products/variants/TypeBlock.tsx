import { StyleSheet, Text, View } from 'react-native';
import type { VariantType } from '../shared/variants';
import { commaError, Icon, Input, InputWords, liveError } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE, TextStyles, WHITE2 } from '@/theme';

type Props = {
  type: VariantType;
  isNameMissing: boolean;
  /** The product's other variants have an option of this type. */
  isNeeded: boolean;
  onRename: (name: string) => void;
  onLeaveName: (name: string) => void;
  onAdd: (options: string[]) => void;
  onTyping: (option: string) => void;
  onRemove: (place: number) => void;
  /** Absent for the only type. */
  onDelete?: () => void;
};

/** A variant type with its options. Its name is locked once it has options. */
export function TypeBlock({
  type,
  isNameMissing,
  isNeeded,
  onRename,
  onLeaveName,
  onDelete,
  ...words
}: Props) {
  const { type_name, options } = type;
  const nameError = commaError(type_name);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={[TextStyles.smallSemiBold, styles.title]}>{language.variantType}</Text>
        {onDelete && (
          <Icon name="trash-2" color={RED} label="delete" onPress={onDelete} container={styles.bin} />
        )}
      </View>
      <Input
        placeholder={language.variantType}
        desc={language.input_variant_type}
        errMsg={isNameMissing && language.variant_type_required}
        {...liveError(nameError)}
        disabled={isNeeded || (Boolean(type_name) && options.length > 0 && !nameError)}
        value={type_name}
        onChangeText={onRename}
        onEndEditing={(_submitted, name) => onLeaveName(name)}
      />
      <InputWords
        title={language.variantOption}
        desc={language.end_with_enter}
        words={options}
        errMsg={isNeeded && options.length === 0 && language.modProduct.optionNeeded}
        errorOf={commaError}
        {...words}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SPACE.s, padding: SPACE.m, borderRadius: 10, backgroundColor: WHITE2 },
  head: { minHeight: 28, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  bin: { width: 40, height: 36, marginRight: -SPACE.s },
});
