import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_SITE_SLIDE_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, ImageFallback, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isSlideComplete, slideBody, SlideFields, slideValues } from './SlideFields';
import { useNewSlide } from './useNewSlide';

export function SiteSlideForm() {
  const { reload } = useParams('ONLINE_STORE_NAVIGATOR', 'FORM_SITE_BANNER_SLIDE_SCREEN');
  const { slide, upload, keep } = useNewSlide(reload);
  const draft = useDraft(slideValues());

  const save = slide && (() => keep(() => UPDATE_SITE_SLIDE_ACTION(slideBody(draft.values), slide.id)));
  return (
    <FormScreen onSave={isSlideComplete(draft.values) ? save : undefined}>
      <View style={styles.photo}>
        <Text style={TextStyles.regularSmall}>{language.photo}*</Text>
        <ImageFallback
          upload={!slide}
          uri={slide?.photo}
          handlerUpload={upload}
          style={styles.picture}
          wrapperStyle={styles.frame}
        />
      </View>
      <SlideFields draft={draft} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  photo: { gap: SPACE.s, alignItems: 'flex-start' },
  picture: { width: 120, height: 120, borderRadius: 10 },
  frame: { borderRadius: 10 },
});
