import type { MaterialKind, TrainingMaterialRecord } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Notice, useDraft, useParams } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { FileTile } from './FileTile';
import { HintedField } from './HintedField';
import { fieldsOf, TRAINING_KINDS } from './trainingKinds';

type Props = { kind: MaterialKind; item?: TrainingMaterialRecord };

function TrainingForm({ kind, item }: Props) {
  const { title, label, add, edit, remove } = TRAINING_KINDS[kind];
  const draft = useDraft(fieldsOf(item));
  const isComplete = draft.values.title && draft.values.source && (!item || draft.isChanged);
  const save = () => (item ? edit(draft, item.id) : add(draft.values));
  return (
    <FormScreen onSave={isComplete ? save : undefined}>
      <HintedField title={textOf(title)} hint={language.uniqName} {...draft.text('title')} />
      {kind === 'link' ? (
        <>
          <HintedField title={textOf(label)} {...draft.text('source')} />
          <Notice text={language.linkInfo} />
        </>
      ) : (
        <FileTile
          label={textOf(label)}
          isPdf={kind === 'pdf'}
          uri={draft.values.source}
          onPick={(picked) => draft.set({ source: picked.uri, picked })}
          onClear={() => draft.set({ source: '', picked: undefined })}
        />
      )}
      {item && <DeleteRecord question={language.delete_confirm} onDelete={() => remove(item.id)} />}
    </FormScreen>
  );
}

function Edit({ kind }: { kind: MaterialKind }) {
  const { item } = useParams('FRANCHISE_MATERIAL_TRAINING_NAVIGATOR', 'EDIT_LINK_MATERIAL_TRAINING_SCREEN');
  return <TrainingForm kind={kind} item={item} />;
}

export const AddImageMaterialTrainingScreen = () => <TrainingForm kind="img" />;
export const AddFileMaterialTrainingScreen = () => <TrainingForm kind="pdf" />;
export const AddLinkMaterialTrainingScreen = () => <TrainingForm kind="link" />;
export const EditImageMaterialTrainingScreen = () => <Edit kind="img" />;
export const EditFileMaterialTrainingScreen = () => <Edit kind="pdf" />;
export const EditLinkMaterialTrainingScreen = () => <Edit kind="link" />;
