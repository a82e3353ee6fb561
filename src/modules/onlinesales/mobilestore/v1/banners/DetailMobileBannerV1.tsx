import {
  DELETE_MOBILE_BANNER_V1_ACTION,
  EDIT_MOBILE_BANNER_V1_ACTION,
  GET_MOBILE_BANNER_V1_DETAIL_ACTION,
  type ShopAppBanner,
} from '@/actions/ServiceFacade';
import { saveLatest, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AppDetail } from '../AppDetail';
import { readLinkTypes, useChoices } from '../choices';
import { BannerFields } from './BannerFields';
import { bannerBody, bannerValues, useBannerDraft } from './useBannerDraft';

export function DetailMobileBannerV1() {
  const { id, ...params } = useParams('MOBILE_STORE_NAVIGATOR', 'DETAIL_MOBILE_BANNER_V1_SCREEN');
  const types = useChoices(params.listTypeLink, readLinkTypes);
  const read = () => GET_MOBILE_BANNER_V1_DETAIL_ACTION(id);
  const banner = useRecord<ShopAppBanner>(read, { key: id, onFocus: true });
  const { draft, send, isComplete } = useBannerDraft(banner.data);
  const save = () =>
    saveLatest(read, (latest) =>
      EDIT_MOBILE_BANNER_V1_ACTION(bannerBody(draft.over(bannerValues(latest))), id),
    );
  return (
    <AppDetail
      module="mobile_store_banner"
      record={banner}
      reload={params.reload}
      onSave={isComplete ? save : undefined}
      onDelete={() => DELETE_MOBILE_BANNER_V1_ACTION(id)}
      question={`${language.modGlobal.deleteConfirm} ${draft.values.title}`}
    >
      {(isLocked) => <BannerFields draft={draft} send={send} types={types} disabled={isLocked} />}
    </AppDetail>
  );
}
