import { GET_BANNER_MOBILE_STORE, GET_DETAIL_BANNER_ACTION } from '@/actions/ServiceFacade';
import { ic_image_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { ModalFormBanner } from './ModalFormBanner';

export const BannerMobileStore = () => (
  <ContentList
    read={GET_BANNER_MOBILE_STORE}
    readDetail={GET_DETAIL_BANNER_ACTION}
    Form={ModalFormBanner}
    icon="image"
    countOf={({ banner_count }) => counted(banner_count, 'modMobileStore.image')}
    empty={language.modMobileStore.noBannerYet}
    emptyPicture={ic_image_empty}
    addLabel="modMobileStore.addBanner"
  />
);
