/*
 * Edits the terms of an existing outlet that arrives through the route. `termsOf` turns the record
 * and the two lookup lists into a draft, `TermsFields` writes to that draft, and saving sends the
 * whole set of terms through `termsBody`, not just the changed ones.
 */
import { POST_UPDATE_OUTLET_FRANCHISOR_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, SwitchLabel, useDraft, useLeave, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { OutletCard } from './OutletCard';
import { isComplete, termsBody, termsOf } from './terms';
import { TermsFields, useOutletLookups } from './TermsFields';

/** An outlet with what is agreed with it. */
export function OutletsFranchisorDetail() {
  const { dataOutlet, reload } = useParams('OUTLETS_FRANCHISOR_NAVIGATOR', 'EDIT_OUTLETS_FRANCHISOR_SCREEN');
  const { categories, levels } = useOutletLookups();
  const draft = useDraft(termsOf(dataOutlet, categories.data, levels.data));
  // Flipping only the freeze switch leaves `weighty` empty, so `useLeave` gets false; a changed
  // share, category, level or lock mode gives true.
  const { freeze_store: _frozen, ...weighty } = draft.changes;
  const { leave, question } = useLeave(Object.keys(weighty).length > 0);
  const save = () =>
    POST_UPDATE_OUTLET_FRANCHISOR_ACTION(
      { indicator: termsBody(draft.values, dataOutlet.id) },
      dataOutlet.id,
    );
  // The first list that isn't ready, or undefined once both are.
  const missing = [categories, levels].find(({ phase }) => phase !== 'ready');
  return (
    <FormScreen
      // Without these lists, the category and level of the outlet would be missing in what is sent.
      record={missing}
      onSave={isComplete(draft.values) ? save : undefined}
      onCancel={leave}
      reload={reload}
    >
      <OutletCard outlet={dataOutlet} />
      <TermsFields categories={categories} levels={levels} draft={draft} />
      {dataOutlet.status_added !== 'P' && (
        <SwitchLabel label={language.franchisor.freezeOutlet} {...draft.flag('freeze_store')} />
      )}
      {question}
    </FormScreen>
  );
}
