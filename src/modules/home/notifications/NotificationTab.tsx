import { useRoute } from '@react-navigation/native';
import { use } from 'react';
import { filterNotices, type NoticeFilter } from './notices';
import { PageNotif } from './PageNotif';
import { SharedNotices } from './useNotices';

export type TabParams = { filter: NoticeFilter; hasSummaries?: boolean };

export function NotificationTab() {
  const { filter, hasSummaries } = useRoute().params as TabParams;
  const { notices, ...shared } = use(SharedNotices)!;
  const rows = (name: NoticeFilter) => filterNotices(notices, name);
  return (
    <PageNotif
      data={rows(filter)}
      loading={shared.isLoading}
      failed={shared.hasFailed}
      refresh={shared.isRefreshing}
      onRefresh={shared.refresh}
      {...(hasSummaries && {
        dataLow: rows('lowProd'),
        dataOut: rows('outProd'),
        dataLowVariant: rows('lowVariantProd'),
        dataOutVariant: rows('outVariantProd'),
      })}
    />
  );
}
