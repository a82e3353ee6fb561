import { Page, EmptyOrError } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Material to advertise with; there is none yet. */
export const PromotionMaterials = () => (
  <Page>
    <EmptyOrError text={language.modGlobal.noData} />
  </Page>
);
