import { UPDATE_SITE_PUBLISH_ACTION, type SiteChoice } from '@/actions/ServiceFacade';
import { FormSection, InputList, SwitchLabel, useSavedSettings } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toFlag } from '@/utils';
import { SAVES_AFTER, useSiteSettings, type Card } from './card';

const options = (choices: SiteChoice[] = []) => choices.map(({ id, name }) => ({ id, value: name }));

export function CardPublish({ site }: Card) {
  const { values, set } = useSiteSettings(site);
  const publication = useSavedSettings(
    site,
    ({ website_published }) => UPDATE_SITE_PUBLISH_ACTION({ status: toFlag(website_published) }),
    { delay: SAVES_AFTER },
  );
  return (
    <FormSection title={language.publish}>
      <InputList
        title={language.defaultCurrency}
        data={options(site.currencies)}
        value={{ id: values.website_default_currency_id }}
        onChange={({ id }) => set({ website_default_currency_id: id })}
      />
      <InputList
        title={language.defaultLanguage}
        data={options(site.languages)}
        value={{ id: values.website_lang_code || 'en' }}
        onChange={({ id }) => set({ website_lang_code: id })}
      />
      <SwitchLabel label={language.publishWeb} {...publication.flag('website_published')} />
    </FormSection>
  );
}
