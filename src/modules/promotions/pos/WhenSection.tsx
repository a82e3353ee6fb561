import { FormSection, InputTime, Pair, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PeriodFields } from '../fields';
import { DayChips } from './DayChips';
import type { PromotionFormValues } from './promotion';

type Props = {
  values: PromotionFormValues;
  set: (change: Partial<PromotionFormValues>) => void;
  disabled?: boolean;
};

export function WhenSection(fields: Props) {
  const { values, set, disabled } = fields;
  const { when, allDay } = language.promotions;
  const { from, to } = language.modGlobal;
  return (
    <FormSection title={when} icon={{ name: 'calendar' }}>
      <PeriodFields {...fields} />
      <SwitchLabel
        label={allDay}
        disabled={disabled}
        value={values.valid_24hours}
        onSwitch={(valid_24hours) => set({ valid_24hours })}
      />
      {!values.valid_24hours && (
        <Pair>
          <InputTime
            title={from}
            disabled={disabled}
            value={values.promo_start_time}
            onChange={(promo_start_time) => set({ promo_start_time })}
          />
          <InputTime
            title={to}
            disabled={disabled}
            value={values.promo_end_time}
            onChange={(promo_end_time) => set({ promo_end_time })}
          />
        </Pair>
      )}
      <DayChips {...fields} />
    </FormSection>
  );
}
