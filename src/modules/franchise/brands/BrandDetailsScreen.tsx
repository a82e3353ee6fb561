import type { FranchiseOutletRecord } from '@/actions/ServiceFacade';
import { Icon, ListScreen, Row, usePagedList, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { openOutlet, outletTitle } from '../openOutlet';

export function BrandDetailsScreen() {
  const { detail } = useParams('FRANCHISE_MY_BRANDS_NAVIGATOR', 'BRAND_DETAILS_SCREEN');
  const list = usePagedList<FranchiseOutletRecord>(async ({ search = '' }) => {
    const wanted = String(search).toLowerCase();
    const data = detail.filter(({ name }) => !wanted || name?.toLowerCase().includes(wanted));
    return { status: true, data, meta: {}, summary: {}, body: {} };
  });
  return (
    <ListScreen list={list} search searchesOnSubmit empty={language.modFranchise.outletNotFound}>
      {(outlet) => (
        <Row
          title={outletTitle(outlet)}
          image={outlet.logo ?? null}
          right={<Icon name="chevron-right" />}
          onPress={() => openOutlet(outlet)}
        />
      )}
    </ListScreen>
  );
}
