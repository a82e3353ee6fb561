import { GET_PARTNER_ACTION, type PartnerStore } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, ListScreen, Row, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK } from '@/theme';
import { PartnerHead } from './PartnerHead';

export function PartnerCapitals() {
  const list = usePagedList(GET_PARTNER_ACTION);
  const open = (store: PartnerStore) =>
    NavigationService.navigate('JOIN_PARTNER_NAVIGATOR', {
      screen: 'JOIN_PARTNER_DETAIL_SCREEN',
      params: { data: store, title: language.modPartner.partnerDet },
    });
  return (
    <ListScreen list={list} empty={language.payments.noPartnerStores} top={<PartnerHead />}>
      {(store) => (
        <Row
          title={store.name}
          subtitle={store.fcommission}
          left={<ImageFallback disabled uri={store.logo_md} style={{ borderRadius: 20 }} />}
          right={<Icon name="chevron-right" color={GRAY_DARK} />}
          onPress={() => open(store)}
        />
      )}
    </ListScreen>
  );
}
