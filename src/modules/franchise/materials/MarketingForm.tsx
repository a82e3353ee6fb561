import {
  DELETE_MATERIAL_MARKETING_ACTION,
  EDIT_MATERIAL_MARKETING_ACTION,
  POST_MATERIAL_MARKETING_ACTION,
  sendForm,
  type MarketingMaterialRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { changedMaterial, newMaterial, type MarketingFields } from './marketingForm';
import { HintedField } from './HintedField';
import { Pictures } from './Pictures';

function MarketingForm({ item }: { item?: MarketingMaterialRecord }) {
  const draft = useDraft<MarketingFields>({
    title: item?.title ?? '',
    content: item?.content ?? '',
    notes: item?.notes ?? '',
    media: item?.media ?? [],
  });
  const { title, content, notes, media } = draft.values;
  const save = () =>
    item
      ? sendForm(
          (form) => EDIT_MATERIAL_MARKETING_ACTION(form, item.id),
          changedMaterial(draft.values, item.media),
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
