import { useState, type ReactNode } from 'react';
import { FormScreen, LoadSave, type LoadedRecord } from '@/components/SharedComponents';

type Props = {
  record: LoadedRecord<unknown>;
  onSave: (() => Promise<{ status: boolean }>) | undefined;
  check?: () => string | undefined;
  onSaved: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** The edit mode of a profile. If the reload after a save fails, the profile comes back stale and locked. */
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
      <FormScreen {...form} record={record} onSave={onSave && save} onSaved={showSaved} />
    </>
  );
}
