import {
  GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION,
  GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION,
} from '@/actions/ServiceFacade';
import { ic_highlight_empty } from '@/assets/builder';
import { usePagedList } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { useDetail } from '../kit/useDetail';
import { ModalFormHighlight } from './ModalFormHighlight';

export function HighlightMobileStore() {
  const list = usePagedList(GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION);
  const form = useDetail(GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION);
  return (
    <ContentList
      list={list}
      form={form}
      icon="box"
      countOf={({ product_count }) => counted(product_count, 'product')}
      empty={language.modMobileStore.noHighlightYet}
      emptyPicture={ic_highlight_empty}
    >
      <ModalFormHighlight key={form.key} {...form.dialog} />
    </ContentList>
  );
}
