import { DeleteRecord, Input, SheetForm, useDraft } from '@/components/SharedComponents';
import { toast } from '@/state/overlays';

type Result = Promise<{ status: boolean }>;

type Props = {
  title: string;
  label: string;
  name: string;
  /** Error toast for an empty name. */
  missing: string;
  /** What stands before and after the name. */
  question: string[];
  onRename: (name: string) => Result;
  onDelete: () => Result;
  onClose: () => void;
};

/** Renames or deletes a section or a category. */
export function NameForm(props: Props) {
  const draft = useDraft({ name: props.name });
  const name = draft.values.name.trim();

  async function rename() {
    if (!name) {
      toast.error(props.missing, 3000);
      return { status: false };
    }
    return props.onRename(name);
  }

  return (
    <SheetForm title={props.title} onSave={draft.isChanged ? rename : undefined} onClose={props.onClose}>
      <Input title={props.label} {...draft.text('name')} />
      <DeleteRecord
        question={props.question.join(` "${props.name}" `)}
        onDelete={props.onDelete}
        onDeleted={props.onClose}
      />
    </SheetForm>
  );
}
