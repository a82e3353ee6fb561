import { Page, EmptyOrError } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Placeholder: there are no promotion materials yet. */
export const PromotionMaterials = () => (
  <Page>
    <EmptyOrError text={language.modGlobal.noData} />
  </Page>
);
