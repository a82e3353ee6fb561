import { accessToken, config } from '@/actions/ServiceFacade';
import { ServicePage, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { queryString } from '@/services/endpoint';
import { useSelectedStore } from '@/state/hooks';

/** The service's news page in a web view; `slug` opens one article. */
export function News() {
  const { slug } = useParams('DASHBOARD_NAVIGATOR', 'NEWS_SCREEN');
  const sid = useSelectedStore().store_id;
  const query = queryString({ token: accessToken(), sid, lang: language.currentLanguage, slug });
  return <ServicePage url={`${config.BASE_URL_STATIC}/whatsnew-mobile${query}`} />;
}
