import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { MainButton, SideButton } from '../buttons/Button';
import { Icon } from '../views/Icon';

/** Which one of the facts of a page is being changed: at most one at a time. */
export function useEditing() {
  const [open, setOpen] = useState('');
  return { open, setOpen, close: () => setOpen('') };
}

type Props = {
  name: string;
  label: string;
  value?: string | null;
  editing: ReturnType<typeof useEditing>;
  canEdit?: boolean;
  disabled?: boolean;
  /** For a field that does not send what it is given by itself. */
  onSave?: () => void;
  /** The field that takes the place of the fact. */
  children: ReactNode;
};

/** Something that a page tells, and that can be changed on the spot. */
export function EditFact({ name, label, value, editing, canEdit, disabled, onSave, children }: Props) {
  if (canEdit && editing.open === name) {
    return (
      <View style={[styles.field, styles.line]}>
        {children}
        <View style={styles.buttons}>
          <SideButton
            title={language.cancel}
            onPress={editing.close}
            containerStyle={styles.button}
            textStyle={TextStyles.semiBold}
          />
          {onSave && (
            <MainButton
              title={language.save}
              disabled={disabled}
              onPress={onSave}
              containerStyle={styles.button}
              textStyle={TextStyles.semiBoldWhite}
            />
          )}
        </View>
      </View>
    );
  }
  return (
    <View style={[styles.fact, styles.line]}>
      <Text style={TextStyles.regular14GreyDark}>{label}</Text>
      <Text style={[TextStyles.semiBold, styles.value]}>{value || '-'}</Text>
      {canEdit && (
        <Icon
          name="edit-2"
          size={16}
          color={PRIMARY_COLOR}
          label="edit"
          disabled={disabled}
          onPress={() => editing.setOpen(name)}
          container={styles.edit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: GRAY3 },
  fact: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.xs,
  },
  value: { flex: 1, textAlign: 'right' },
  edit: { width: 36, height: 36, marginRight: -SPACE.s },
  field: { gap: SPACE.m, paddingVertical: SPACE.m },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: SPACE.s },
  button: { minWidth: 96 },
});
