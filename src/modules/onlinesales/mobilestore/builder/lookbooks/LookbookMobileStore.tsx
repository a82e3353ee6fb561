import {
  GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION,
  GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION,
} from '@/actions/ServiceFacade';
import { ic_lookbook_empty } from '@/assets/builder';
import { usePagedList } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { useDetail } from '../kit/useDetail';
import { ModalFormLookbook } from './ModalFormLookbook';

export function LookbookMobileStore() {
  const list = usePagedList(GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION);
  const form = useDetail(GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION);
  return (
    <ContentList
      list={list}
      form={form}
      icon="layout"
      countOf={({ product_count }) => counted(product_count, 'product')}
      empty={language.modMobileStore.noLookbookYet}
      emptyPicture={ic_lookbook_empty}
    >
      <ModalFormLookbook key={form.key} {...form.dialog} />
    </ContentList>
  );
}
