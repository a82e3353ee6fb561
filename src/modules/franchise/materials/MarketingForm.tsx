import {
  DELETE_MATERIAL_MARKETING_ACTION,
  EDIT_MATERIAL_MARKETING_ACTION,
  GET_MATERIAL_MARKETING_ACTION,
  POST_MATERIAL_MARKETING_ACTION,
  sendForm,
  type MarketingMaterialRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, saveLatest, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { changedMaterial, newMaterial, type MarketingFields } from './marketingForm';
import { HintedField } from './HintedField';
import { Pictures } from './Pictures';

const fieldsOf = (item?: MarketingMaterialRecord): MarketingFields => ({
  title: item?.title ?? '',
  content: item?.content ?? '',
  notes: item?.notes ?? '',
  media: item?.media ?? [],
});

function MarketingForm({ item }: { item?: MarketingMaterialRecord }) {
  const draft = useDraft(fieldsOf(item));
  const { title, content, notes, media } = draft.values;
  const save = () =>
    item
      ? saveLatest(
          () => readRow(GET_MATERIAL_MARKETING_ACTION(), item.id),
          (latest) =>
            sendForm(
              (form) => EDIT_MATERIAL_MARKETING_ACTION(form, item.id),
              changedMaterial(
                draft.over(fieldsOf(latest)),
                // Only what the user has removed, not what a colleague has added.
                draft.changes.media ? item.media : latest.media,
              ),
            ),
        )
      : sendForm(POST_MATERIAL_MARKETING_ACTION, newMaterial(draft.values));

  return (
    <FormScreen onSave={title && content && notes && (!item || draft.isChanged) ? save : undefined}>
      <HintedField title={language.materialTitle} hint={language.uniqName} {...draft.text('title')} />
      <HintedField
        title={language.contentText}
        hint={language.max2200char}
        isHigh
        {...draft.text('content')}
      />
      <HintedField title={language.notes} hint={language.infoNotes} isHigh {...draft.text('notes')} />
      <Pictures pictures={media} onChange={(pictures) => draft.set({ media: pictures })} />
      {item && (
        <DeleteRecord
          question={language.delete_confirm}
          onDelete={() => DELETE_MATERIAL_MARKETING_ACTION(item.id)}
        />
      )}
    </FormScreen>
  );
}

export const AddMaterialMarketingScreen = () => <MarketingForm />;

export function EditMaterialMarketingScreen() {
  const { item } = useParams('FRANCHISE_MATERIAL_MARKETING_NAVIGATOR', 'EDIT_MATERIAL_MARKETING_SCREEN');
  return <MarketingForm item={item} />;
}
