import { useState } from 'react';
import { DeleteRecord, Input, SheetForm } from '@/components/SharedComponents';
import { toast } from '@/state/overlays';

type Result = Promise<{ status: boolean }>;

type Props = {
  title: string;
  label: string;
  name: string;
  /** Error toast for an empty name. */
  missing: string;
  question: string;
  onRename: (name: string) => Result;
  onDelete: () => Result;
  onClose: () => void;
  reload: () => Promise<void>;
};

/** Renames or deletes a section or a category. */
export function NameForm(props: Props) {
  const [name, setName] = useState(props.name);

  async function rename() {
    if (!name.trim()) {
      toast.error(props.missing, 3000);
      return { status: false };
    }
    const result = await props.onRename(name.trim());
    if (result.status) await props.reload();
    return result;
  }

  return (
    <SheetForm title={props.title} onSave={rename} onClose={props.onClose}>
      <Input title={props.label} value={name} onChangeText={setName} />
      <DeleteRecord
        question={props.question}
        onDelete={props.onDelete}
        onDeleted={() => {
          props.onClose();
          void props.reload();
        }}
      />
    </SheetForm>
  );
}
