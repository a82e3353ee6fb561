import { GET_DATA_MOBILE_STORE_ACTION, type MobileStoreData } from '@/actions/ServiceFacade';
import { Page, useSingleFlight } from '@/components/SharedComponents';
import { useAppSelector } from '@/state/hooks';
import { useSharedRead } from '../kit/useSharedList';
import { CardMenuList } from './CardMenuList';
import { CardTema } from './CardTema';

export function HomeMobileStore() {
  const data = useAppSelector((state) => state.mobilestore.dataMobilestore) as MobileStoreData | undefined;
  const record = useSharedRead(GET_DATA_MOBILE_STORE_ACTION, data !== undefined);
  const [refresh, isRefreshing] = useSingleFlight(record.reload);
  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      {data && (
        <>
          <CardTema data={data} />
          <CardMenuList data={data} />
        </>
      )}
    </Page>
  );
}
