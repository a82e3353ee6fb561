import { StyleSheet, Text, View } from 'react-native';
import { FormScreen, ImageFallback, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing } from '@/services/update';
import { SPACE, TextStyles } from '@/theme';
import { isSlideComplete, saveSlide, SlideFields, slideValues } from './SlideFields';
import { useNewSlide } from './useNewSlide';

export function SiteSlideForm() {
  const { slide, upload, keep } = useNewSlide();
  const draft = useDraft(slideValues());

  const save = slide && (() => keep(() => saveSlide(changing(draft.values), slide.id)));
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
