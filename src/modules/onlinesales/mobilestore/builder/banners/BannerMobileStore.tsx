import { GET_BANNER_MOBILE_STORE, GET_DETAIL_BANNER_ACTION } from '@/actions/ServiceFacade';
import { ic_image_empty } from '@/assets/builder';
import { usePagedList } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { ContentList } from '../kit/ContentList';
import { useDetail } from '../kit/useDetail';
import { ModalFormBanner } from './ModalFormBanner';

export function BannerMobileStore() {
  const list = usePagedList(GET_BANNER_MOBILE_STORE);
  const form = useDetail(GET_DETAIL_BANNER_ACTION);
  return (
    <ContentList
      list={list}
      form={form}
      icon="image"
      countOf={({ banner_count }) => counted(banner_count, 'modMobileStore.image')}
      empty={language.modMobileStore.noBannerYet}
      emptyPicture={ic_image_empty}
      addLabel="modMobileStore.addBanner"
    >
      <ModalFormBanner key={form.key} {...form.dialog} />
    </ContentList>
  );
}
