/*
 * Edits an outlet's terms from the report and compares the result with the split it started from.
 * That baseline is the split pending for next month if there is one, otherwise the current one. A
 * confirmation text goes to the form only if a pending split exists and the draft differs from it.
 */
import { POST_UPDATE_OUTLET_FRANCHISOR_ACTION, type OutletShares } from '@/actions/ServiceFacade';
import { FormScreen, SwitchLabel, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { OutletCard } from './OutletCard';
import { isComplete, termsBody, termsOf } from './terms';
import { TermsFields, useOutletLookups } from './TermsFields';

const SHARES = ['profit_indicator', 'fix_opex_indicator', 'hpp_indicator', 'royalty_indicator'] as const;

/**
 * Compares as numbers, since the draft holds text and the record may hold numbers: '40' equals 40,
 * and a missing share equals 0.
 */
const isSameSplit = (one: OutletShares, other: OutletShares) =>
  one.locking_cost === other.locking_cost &&
  SHARES.every((share) => Number(one[share] ?? 0) === Number(other[share] ?? 0));

/** Changes the terms of an outlet from its report; it asks before it replaces a split that waits for next month. */
export function ReportFranchisorEdit() {
  const { dataOutlet, reload } = useParams('REPORT_FRANCHISOR_NAVIGATOR', 'EDIT_REPORT_FRANCHISOR_SCREEN');
  const { id, indicator = {}, indicator_update_applied_next_month: isWaiting } = dataOutlet;
  const { locking_cost = 'S', ...shares } = indicator.indicator_next_month ?? indicator;
  const { categories, levels } = useOutletLookups();
  const draft = useDraft({ ...termsOf(dataOutlet, categories.data, levels.data), locking_cost });
  const { values } = draft;
  // Works on values, not on touched fields: with 50/20/20/10 pending, 40/30/20/10 asks first, but
  // typing 40 and then 50 again doesn't.
  const replaces = isOn(isWaiting) && !isSameSplit(values, { locking_cost, ...shares });
  return (
    <FormScreen
      // Without these lists, the category and level of the outlet would be missing in what is sent.
      record={[categories, levels].find(({ phase }) => phase !== 'ready')}
      onSave={
        isComplete(values)
          ? () => POST_UPDATE_OUTLET_FRANCHISOR_ACTION({ indicator: termsBody(values, id) }, id)
          : undefined
      }
      question={replaces ? language.franchisor.confirmChange : undefined}
      reload={reload}
    >
      <OutletCard outlet={dataOutlet} />
      <TermsFields categories={categories} levels={levels} draft={draft} />
      <SwitchLabel label={language.franchisor.freezeOutlet} {...draft.flag('freeze_store')} />
    </FormScreen>
  );
}
