import { GET_DATA_MOBILE_STORE_ACTION } from '@/actions/ServiceFacade';
import { Page, RecordSection, useRecord, useShieldWhenMoved } from '@/components/SharedComponents';
import { language } from '@/languages';
import { CardMenuList } from './CardMenuList';
import { CardTema } from './CardTema';

export function HomeMobileStore() {
  const record = useRecord(GET_DATA_MOBILE_STORE_ACTION, { onFocus: true });
  useShieldWhenMoved(record.phase);
  return (
    <Page onRefresh={record.reload}>
      <RecordSection record={record} title={language.modMobileStore.activeTheme}>
        {(loaded) => <CardTema data={loaded} />}
      </RecordSection>
      <CardMenuList count={record.data?.count} hasFailed={record.phase === 'failed'} />
    </Page>
  );
}
