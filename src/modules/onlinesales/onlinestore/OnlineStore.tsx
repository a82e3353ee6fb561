import { screen, TabShell } from '@/components/SharedComponents';
import { language } from '@/languages';

const sites = screen(() => import('./SectionStacks'), 'SitesStack');
const articles = screen(() => import('./SectionStacks'), 'ArticlesStack');
const thirdParty = screen(() => import('./SectionStacks'), 'ThirdPartyStack');

export const OnlineStore = () => (
  <TabShell
    tabs={[
      { name: 'SITES_SCREEN', title: language.mySite, screen: sites },
      { name: 'ARTICLES_SCREEN', title: language.pages, screen: articles },
      { name: 'THIRDPARTY_SCREEN', title: language.integrationThirdParty, screen: thirdParty },
    ]}
  />
);
