import { DELETE_SITE_SLIDE_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, ImageFallback, useDraft, useParams } from '@/components/SharedComponents';
import { isSlideComplete, saveSlide, SlideFields, slideValues } from './SlideFields';

export function SiteSlideDetail() {
  const slide = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_SITE_BANNER_SLIDE_SCREEN');
  const draft = useDraft(slideValues(slide));
  return (
    <FormScreen onSave={isSlideComplete(draft.values) ? () => saveSlide(draft, slide.id) : undefined}>
      <ImageFallback
        uri={slide.photo}
        style={{ width: 120, height: 120, borderRadius: 10 }}
        wrapperStyle={{ alignSelf: 'flex-start', borderRadius: 10 }}
      />
      <SlideFields draft={draft} />
      <DeleteRecord onDelete={() => DELETE_SITE_SLIDE_ACTION(slide.id)} />
    </FormScreen>
  );
}
