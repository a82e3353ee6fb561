import { ServicePage, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
// The first screen after a start: importing from ServiceFacade would evaluate every action module before it shows.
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
