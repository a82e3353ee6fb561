import {
  DELETE_MOBILE_BANNER_V1_ACTION,
  EDIT_MOBILE_BANNER_V1_ACTION,
  GET_MOBILE_BANNER_V1_DETAIL_ACTION,
} from '@/actions/ServiceFacade';
import { DetailForm, useMay, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { readLinkTypes, useChoices } from '../choices';
import { BannerFields } from './BannerFields';
import { bannerBody, bannerValues, useBannerDraft } from './useBannerDraft';

const saveBanner = update(EDIT_MOBILE_BANNER_V1_ACTION, {
  read: (id: Id) => GET_MOBILE_BANNER_V1_DETAIL_ACTION(id),
  values: bannerValues,
  body: bannerBody,
});

export function DetailMobileBannerV1() {
  const { id, ...params } = useParams('MOBILE_STORE_NAVIGATOR', 'DETAIL_MOBILE_BANNER_V1_SCREEN');
  const types = useChoices(params.listTypeLink, readLinkTypes);
  const banner = useRecord(() => GET_MOBILE_BANNER_V1_DETAIL_ACTION(id), { key: id, onFocus: true });
  const { draft, send, isComplete } = useBannerDraft(banner.data);
  const may = useMay('mobile_store_banner');
  const isLocked = !may('update');
  return (
    <DetailForm
      isLocked={isLocked}
      record={banner}
      onSave={isComplete ? () => saveBanner(draft, id) : undefined}
      onDelete={may('destroy') ? () => DELETE_MOBILE_BANNER_V1_ACTION(id) : undefined}
      question={`${language.modGlobal.deleteConfirm} ${draft.values.title}`}
    >
      <BannerFields draft={draft} send={send} types={types} disabled={isLocked} />
    </DetailForm>
  );
}
