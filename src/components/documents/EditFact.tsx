import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { FormButtons } from '../buttons/SaveButton';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { Icon } from '../media/Icon';

/** Tracks which `EditFact` of a screen is open; only one can be at a time. */
export function useEditing() {
  const [open, setOpen] = useState('');
  return { open, setOpen };
}

export type FactProps<Value> = {
  /** Also the key, so it must be unique on the screen. */
  label: string;
  editing: ReturnType<typeof useEditing>;
  canEdit?: boolean;
  disabled?: boolean;
  /** The page's: after a save, the editor stays open until the new value is shown. */
  isStale?: boolean;
  /** Closes the editor if it succeeds. */
  onSave: (value: Value) => Promise<{ status: boolean }>;
};

type EditorProps<Value> = Pick<FactProps<Value>, 'onSave' | 'disabled' | 'isStale'> & {
  /** The editor's initial value. */
  stored: Value;
  /** Saves as soon as a value is picked, without a Save button. */
  savesOnPick?: boolean;
  canSave?: (value: Value) => boolean;
  /** Renders the input. */
  children: (value: Value, set: (value: Value) => void) => ReactNode;
};

type Props<Value> = FactProps<Value> & EditorProps<Value> & { value?: string | null };

/** A label and value row that can be edited inline. */
export function EditFact<Value>({ label, value, editing, canEdit, ...editor }: Props<Value>) {
  if (canEdit && editing.open === label) return <Editor {...editor} onClose={() => editing.setOpen('')} />;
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
          subject={label}
          disabled={editor.disabled}
          onPress={() => editing.setOpen(label)}
          container={styles.edit}
        />
      )}
    </View>
  );
}

function Editor<Value>(props: EditorProps<Value> & { onClose: () => void }) {
  const { stored, onSave, savesOnPick, disabled, isStale, onClose, children } = props;
  const [value, setValue] = useState(stored);
  const [isSaved, setSaved] = useState(false);
  const isDone = isSaved && !isStale;
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isDone) close();
  }, [isDone]);

  /** A rejected pick reverts to the stored value; an unchanged one is not sent. */
  async function save(next: Value) {
    if (savesOnPick && next === stored) return onClose();
    setValue(next);
    const { status } = await onSave(next);
    if (status) setSaved(true);
    else if (savesOnPick) setValue(stored);
  }
  const [press, isSaving] = useSingleFlight(save);

  return (
    <View style={[styles.field, styles.line]}>
      {children(value, savesOnPick ? (next) => void save(next) : setValue)}
      <View style={styles.buttons}>
        <FormButtons
          isCompact
          onCancel={onClose}
          canSave={!disabled && props.canSave?.(value) !== false}
          isSaving={isSaving || isSaved}
          onSave={savesOnPick ? undefined : () => void press(value)}
        />
      </View>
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
});
