import { useState, type ReactNode } from 'react';
import { FormScreen, LoadSave, type LoadedRecord } from '@/components/SharedComponents';

type Props = {
  record: LoadedRecord<unknown>;
  onSave: (() => Promise<{ status: boolean }>) | undefined;
  check?: () => string | undefined;
  /** Back to the profile: after a save, or without one. */
  onSaved: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** In the place of a profile while it is being changed. */
export function ProfileForm({ record, onSave, onSaved, ...form }: Props) {
  const [isSaving, setSaving] = useState(false);

  async function save() {
    setSaving(true);
    const result = await onSave?.();
    setSaving(false);
    return result ?? { status: false };
  }

  async function showSaved() {
    await record.reload();
    onSaved();
  }

  return (
    <>
      <LoadSave load={isSaving} />
      <FormScreen {...form} onSave={onSave && save} onSaved={showSaved} />
    </>
  );
}
