import {
  GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION,
  GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION,
} from '@/actions/ServiceFacade';
import { ic_highlight_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { ModalFormHighlight } from './ModalFormHighlight';

export const HighlightMobileStore = () => (
  <ContentList
    read={GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION}
    readDetail={GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION}
    Form={ModalFormHighlight}
    icon="box"
    countOf={({ product_count }) => counted(product_count, 'product')}
    empty={language.modMobileStore.noHighlightYet}
    emptyPicture={ic_highlight_empty}
  />
);
