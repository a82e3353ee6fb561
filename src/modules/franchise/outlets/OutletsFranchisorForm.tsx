/*
 * Adds an outlet from its URL and its terms, which share one draft. The draft starts from
 * `NEW_TERMS`, where each share is 0, so there is no save handler until the shares add up to 100.
 */
import { POST_ADD_OUTLET_FRANCHISOR_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, useDraft, useConfirmLeave } from '@/components/SharedComponents';
import { language } from '@/languages';
import { areTermsComplete, NEW_TERMS, termsBody, type Terms } from './terms';
import { TermsFields, useOutletLookups } from './TermsFields';

export function OutletsFranchisorForm() {
  const lookups = useOutletLookups();
  const draft = useDraft<Terms & { url_outlet: string }>({ ...NEW_TERMS, url_outlet: '' });
  const { leave, question } = useConfirmLeave(draft.isChanged);
  // The URL goes beside `indicator`, not in it: `termsBody` spreads what it doesn't name, so a URL
  // left in would be sent twice.
  const { url_outlet, ...terms } = draft.values;
  const save = () => POST_ADD_OUTLET_FRANCHISOR_ACTION({ url_outlet, indicator: termsBody(terms) });
  return (
    <FormScreen onSave={areTermsComplete(terms) ? save : undefined} onCancel={leave}>
      <Input
        title={language.modFranchise.urlOutlet}
        placeholder={language.modFranchise.enterOutletUrl}
        {...draft.text('url_outlet')}
      />
      <TermsFields {...lookups} draft={draft} isSplitValid={areTermsComplete(terms)} />
      {question}
    </FormScreen>
  );
}
