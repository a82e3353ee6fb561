import { Page, Problem } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Material to advertise with; there is none yet. */
export const PromotionMaterials = () => (
  <Page>
    <Problem text={language.modGlobal.noData} />
  </Page>
);
