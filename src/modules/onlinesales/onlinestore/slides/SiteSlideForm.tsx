import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  sendPhoto,
  UPDATE_SITE_SLIDE_ACTION,
  type SiteRecord,
  type SiteSlide,
} from '@/actions/ServiceFacade';
import { FormScreen, ImageFallback, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { SPACE, TextStyles } from '@/theme';
import { isSlideComplete, slideBody, SlideFields, slideValues } from './SlideFields';

/** The slide is created, and goes live, as soon as its picture is uploaded. */
export function SiteSlideForm() {
  const { reload } = useParams('ONLINE_STORE_NAVIGATOR', 'FORM_SITE_BANNER_SLIDE_SCREEN');
  const [slide, setSlide] = useState<SiteSlide>();
  const draft = useDraft(slideValues());

  async function upload(photo: PickedPhoto) {
    const site = await sendPhoto<SiteRecord>('SITE_SLIDE_UPLOAD', photo);
    if (!site) return;
    setSlide(site.slides?.at(-1));
    reload?.();
  }

  const save = slide && (() => UPDATE_SITE_SLIDE_ACTION(slideBody(draft.values), slide.id));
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
