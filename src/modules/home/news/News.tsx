/* oxlint-disable zemtak/imports -- The first screen after a start shows sooner without the layers' index files. */
import { useParams } from '@/components/hooks/useRoute';
import { ServicePage } from '@/components/html/ServicePage';
import { language } from '@/languages';
import { config } from '@/services/config';
import { queryString } from '@/services/endpoint';
import { useSelectedStore } from '@/state/hooks';

/** The service's news page in a web view; `slug` opens one article. */
export function News() {
  const { slug } = useParams('DASHBOARD_NAVIGATOR', 'NEWS_SCREEN');
  const sid = useSelectedStore().store_id;
  const urlWith = (token: string) => {
    const query = queryString({ token, sid, lang: language.currentLanguage, slug });
    return `${config.BASE_URL_STATIC}/whatsnew-mobile${query}`;
  };
  return <ServicePage url={urlWith} />;
}
