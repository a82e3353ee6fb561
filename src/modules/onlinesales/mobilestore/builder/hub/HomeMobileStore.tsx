import { GET_DATA_MOBILE_STORE_ACTION, type MobileStoreData } from '@/actions/ServiceFacade';
import { Page, RecordSection, useReduxRecord, useSingleFlight } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { CardMenuList } from './CardMenuList';
import { CardTema } from './CardTema';

export function HomeMobileStore() {
  const data = useAppSelector((state) => state.mobilestore.dataMobilestore) as MobileStoreData | undefined;
  const record = useReduxRecord(data ?? {}, GET_DATA_MOBILE_STORE_ACTION);
  const [refresh, isRefreshing] = useSingleFlight(record.reload);
  return (
    <Page isRefreshing={isRefreshing} onRefresh={refresh}>
      <RecordSection record={{ ...record, data }} title={language.modMobileStore.activeTheme}>
        {(loaded) => <CardTema data={loaded} />}
      </RecordSection>
      <CardMenuList count={data?.count} hasFailed={record.phase === 'failed'} />
    </Page>
  );
}
