import {
  GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION,
  GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION,
} from '@/actions/ServiceFacade';
import { ic_lookbook_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { ModalFormLookbook } from './ModalFormLookbook';

export const LookbookMobileStore = () => (
  <ContentList
    read={GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION}
    readDetail={GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION}
    Form={ModalFormLookbook}
    icon="layout"
    countOf={({ product_count }) => counted(product_count, 'product')}
    empty={language.modMobileStore.noLookbookYet}
    emptyPicture={ic_lookbook_empty}
  />
);
