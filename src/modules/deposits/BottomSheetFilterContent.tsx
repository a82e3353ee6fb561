import {
  FilterSheet,
  Input,
  Pair,
  SwitchLabel,
  useDraft,
  type FilterValue,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { rangeErrorText, rangeErrors, usualFilter, type DepositFilter } from './filter';

type Props = {
  isVisible: boolean;
  /** `isApplied` is false when the sheet was only dismissed; a reset applies null. */
  onApply: (isApplied: boolean, filter?: (FilterValue & DepositFilter) | null) => void;
  onSetting: () => void;
};

export function BottomSheetFilterContent({ isVisible, onApply, onSetting }: Props) {
  const draft = useDraft(usualFilter, { outlivesDialog: true });
  const errors = rangeErrors(draft.values);
  const wrong = rangeErrorText(errors);
  const { modDeposit, modGlobal } = language;
  return (
    <FilterSheet<DepositFilter>
      isVisible={isVisible}
      topButton={{ title: modGlobal.setting, icon: 'settings', onPress: onSetting }}
      more={draft.values}
      onReset={draft.reset}
      onClose={(isApplied, filter) => {
        if (isApplied && filter && wrong) toast.error(wrong, 3000);
        else onApply(isApplied, filter);
      }}
    >
      <Pair>
        <Input decimal currency title={modDeposit.minNominal} {...draft.text('minPayAmount')} />
        <Input
          decimal
          currency
          title={modDeposit.maxNominal}
          errMsg={errors.amount}
          {...draft.text('maxPayAmount')}
        />
      </Pair>
      <SwitchLabel label={modDeposit.lastsForever} {...draft.flag('no_expiry')} />
      {!draft.values.no_expiry && (
        <Pair>
          <Input
            number
            title={modDeposit.minValidPeriod}
            rightPlaceholder={modGlobal.dayPlural}
            {...draft.text('minUpToDays')}
          />
          <Input
            number
            title={modDeposit.maxValidPeriod}
            rightPlaceholder={modGlobal.dayPlural}
            errMsg={errors.days}
            {...draft.text('maxUpToDays')}
          />
        </Pair>
      )}
      <SwitchLabel label={modDeposit.displayPOS} {...draft.flag('show_in_pos')} />
      <SwitchLabel label={modGlobal.active} {...draft.flag('is_active')} />
    </FilterSheet>
  );
}
