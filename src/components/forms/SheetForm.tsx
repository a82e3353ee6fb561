import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { FormButtons } from '../buttons/SaveButton';
import { LoadSave } from '../views/Loading';
import { useSave, type Save } from './useSave';

type Props = {
  title: string;
  children: ReactNode;
  /** Absent while something is missing that the form needs. */
  onSave: Save;
  saveTitle?: string;
  /** Who may not change the record can only close it. */
  isLocked?: boolean;
  /** After a success and for "cancel"; a refused save leaves the form as it is. */
  onClose: () => void;
};

/** A short form in a dialog or sheet; the `Modal` around belongs to the screen. */
export function SheetForm({ title, children, onSave, saveTitle, isLocked, onClose }: Props) {
  const [save, isSaving] = useSave(onSave, onClose);
  return (
    <>
      <LoadSave load={isSaving} />
      <Text role="heading" numberOfLines={2} style={[TextStyles.bold2, styles.title]}>
        {title}
      </Text>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.fields}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        <FormButtons
          cancelTitle={isLocked ? language.ok : undefined}
          onCancel={onClose}
          saveTitle={saveTitle}
          canSave={Boolean(onSave) && !isSaving}
          onSave={isLocked ? undefined : save}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: SPACE.l, marginTop: SPACE.m, marginBottom: SPACE.s },
  body: { flexGrow: 0, flexShrink: 1 },
  fields: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l, gap: 14 },
  buttons: { flexDirection: 'row', gap: SPACE.m, paddingHorizontal: SPACE.l, paddingVertical: SPACE.m },
});
