import { ADD_MOBILE_BANNER_V1_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useParams } from '@/components/SharedComponents';
import { readLinkTypes, useChoices } from '../choices';
import { BannerFields } from './BannerFields';
import { bannerBody, useBannerDraft } from './useBannerDraft';

export function FormMobileBannerV1() {
  const params = useParams('MOBILE_STORE_NAVIGATOR', 'FORM_MOBILE_BANNER_V1_SCREEN');
  const types = useChoices(params.listTypeLink, readLinkTypes);
  const { draft, send, isComplete } = useBannerDraft({ has_link: 1, link_type_id: types.data?.[0]?.id });
  const hasType = !draft.values.has_link || draft.values.link.type;
  const save = () => ADD_MOBILE_BANNER_V1_ACTION(bannerBody(draft.values));
  return (
    <FormScreen onSave={isComplete && hasType ? save : undefined}>
      <BannerFields draft={draft} send={send} types={types} />
    </FormScreen>
  );
}
