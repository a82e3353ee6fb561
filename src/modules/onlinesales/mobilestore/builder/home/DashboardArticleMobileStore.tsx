import { GET_ARTICLE_MOBILE_STORE_ACTION, type MobileArticleTag } from '@/actions/ServiceFacade';
import { ic_navigasi_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { useSearchedList } from '../kit/useSearchedList';
import { useRecordDialog } from '../kit/useRecordDialog';
import { ModalDetailArticle } from './ModalDetailArticle';
import { SectionPicker } from './SectionPicker';

/** Lists article tags, since a section shows the articles of one tag. */
export function DashboardArticleMobileStore() {
  const list = useSearchedList(GET_ARTICLE_MOBILE_STORE_ACTION);
  const preview = useRecordDialog<MobileArticleTag>();
  return (
    <SectionPicker
      list={list}
      imageOf={({ cover }) => cover}
      countOf={({ article_count }) => counted(article_count || 1, 'modMobileStore.article')}
      empty={language.not_found}
      hint={language.shopAppBuilder.addTaggedFirst}
      emptyPicture={ic_navigasi_empty}
      onPress={preview.open}
    >
      <ModalDetailArticle key={preview.key} {...preview.dialog} />
    </SectionPicker>
  );
}
