import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GET_MY_FRANCHISE_ACTION, type MyFranchiseRecord } from '@/actions/ServiceFacade';
import {
  InputDateRange,
  Page,
  EmptyOrError,
  SkletonView,
  THIS_MONTH,
  usePeriod,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { Budget } from './Budget';
import { Franchisor } from './Franchisor';
import { Welcome } from './Welcome';

export function MyFranchiseScreen() {
  const { range, field } = usePeriod(THIS_MONTH);
  // The franchisor stays on screen while another period loads.
  const [known, setKnown] = useState<MyFranchiseRecord>();
  const query = { start_date: range.startDate, end_date: range.endDate };
  const { data, phase, reload, hasReloadFailed } = useRecord(() => GET_MY_FRANCHISE_ACTION(query), {
    key: query,
    onFocus: true,
  });
  if (data && data !== known) setKnown(data);

  return (
    <Page record={{ phase: 'ready', reload, hasReloadFailed }} onRefresh={reload}>
      <InputDateRange type={1} {...field} />
      {data && <Budget {...data} />}
      {phase === 'loading' && [0, 1].map((block) => <SkletonView key={block} style={styles.block} />)}
      {phase === 'failed' && <EmptyOrError text={language.loadFailed} onRetry={() => void reload()} />}
      {known && <Franchisor {...known} />}
      {known && <Welcome to={known.franchisor?.name} />}
    </Page>
  );
}

const styles = StyleSheet.create({ block: { height: 200, borderRadius: 10 } });
