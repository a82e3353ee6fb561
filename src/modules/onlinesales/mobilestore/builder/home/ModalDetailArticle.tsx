import { StyleSheet, Text, View } from 'react-native';
import type { MobileArticleTag } from '@/actions/ServiceFacade';
import { counted } from '@/languages';
import { BLACK, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { img_empty_other } from '../kit/looks';
import { Slides } from '../kit/Slides';
import type { OpeningProps } from '../kit/useRecordDialog';
import { SectionPreview } from './SectionPreview';

/** Previews a tag by its first article. */
export function ModalDetailArticle(props: OpeningProps<MobileArticleTag>) {
  const { articles: [article] = [], article_count = 0 } = props.record ?? {};
  const photos = (article?.photos ?? []).map(({ file_name }) => file_name);
  return (
    <SectionPreview {...props} kind="AR">
      {article && (
        <>
          <Slides pictures={photos.length > 0 ? photos : [img_empty_other]} ratio={0.5} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={TextStyles.bold1}>
              {article.title}
            </Text>
            <Text style={TextStyles.regularSmallGreyDark}>
              {article.created_time ? formatWithLocale(article.created_time, 'dd MMM yyyy') : '-'}
            </Text>
            <Text numberOfLines={3} style={TextStyles.regular}>
              {article.summary}
            </Text>
          </View>
        </>
      )}
      {article_count > 1 && (
        <Text style={[TextStyles.smallSemiBoldWhite, styles.more]}>
          + {counted(article_count - 1, 'shopAppBuilder.moreArticles')}
        </Text>
      )}
    </SectionPreview>
  );
}

const styles = StyleSheet.create({
  texts: { gap: SPACE.xs },
  more: {
    alignSelf: 'flex-start',
    paddingVertical: SPACE.xs,
    paddingHorizontal: SPACE.m,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: BLACK,
  },
});
