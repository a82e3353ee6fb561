import { ServicePage, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
// The first screen after a start: importing from ServiceFacade would evaluate every action module before it shows.
import { config } from '@/services/config';
import { queryString } from '@/services/endpoint';
import { accessToken } from '@/services/http';
import { useSelectedStore } from '@/state/hooks';

/** The service's news page in a web view; `slug` opens one article. */
export function News() {
  const { slug } = useParams('DASHBOARD_NAVIGATOR', 'NEWS_SCREEN');
  const sid = useSelectedStore().store_id;
  const query = queryString({ token: accessToken(), sid, lang: language.currentLanguage, slug });
  return <ServicePage url={`${config.BASE_URL_STATIC}/whatsnew-mobile${query}`} />;
}
