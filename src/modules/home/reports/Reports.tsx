import { config, DOWNLOAD_REPORT_ACTION } from '@/actions/ServiceFacade';
import { ServicePage, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { queryString } from '@/services/endpoint';
import { NavigationService } from '@/services/NavigationService';
import { useAppSelector, useSelectedStore } from '@/state/hooks';
import { readReportLink } from './reportLink';

/** Report path by notification type. */
const PATHS = { 'product-warning': 'productstockwarning', 'product-expired': 'expiredstock' };

/** The reports page in a web view. Document links open app screens; file links are downloaded. */
export function Reports() {
  const { notificationParams } = useParams('DASHBOARD_NAVIGATOR', 'REPORT_SCREEN');
  const store_id = useSelectedStore().store_id;
  const isTenant = useAppSelector((state) => Boolean(state.auth.profile.tenant_id));
  const path = notificationParams && PATHS[notificationParams];
  const page = isTenant ? 'reports-tenant-mobile' : 'reports-mobile';
  const urlWith = (token: string) => {
    const lang = language.currentLanguage;
    const query = queryString({ lang, store_id, token, path, from_notif: path && 1 });
    return `${config.BASE_URL_STATIC}/${page}${query}`;
  };
  return <ServicePage url={urlWith} keepMounted isFresh interceptUrl={open} canLoadInPlace={() => true} />;
}

function open(address: string) {
  const link = readReportLink(address);
  if (link?.kind === 'file') void DOWNLOAD_REPORT_ACTION(link.address, link.name);
  if (link?.kind === 'document') {
    const { screen, params } = link;
    NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen, params });
  }
  return Boolean(link);
}
