import { GET_BANNER_MOBILE_STORE, GET_DETAIL_BANNER_ACTION } from '@/actions/ServiceFacade';
import { ic_image_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { useDetail } from '../kit/useDetail';
import { useSearchedList } from '../kit/useSearchedList';
import { ModalDetailBanner } from './ModalDetailBanner';
import { SectionPicker } from './SectionPicker';

export function DashboardBannerMobileStore() {
  const list = useSearchedList(GET_BANNER_MOBILE_STORE);
  const detail = useDetail(GET_DETAIL_BANNER_ACTION);
  return (
    <SectionPicker
      list={list}
      imageOf={({ photo_md }) => photo_md}
      countOf={({ banner_count }) => counted(banner_count, 'modMobileStore.image')}
      empty={language.modMobileStore.noBannerYet}
      emptyPicture={ic_image_empty}
      onPress={({ id }) => detail.show(id)}
      action={language.modMobileStore.detail}
      reading={detail.reading}
    >
      <ModalDetailBanner key={detail.key} {...detail.dialog} />
    </SectionPicker>
  );
}
