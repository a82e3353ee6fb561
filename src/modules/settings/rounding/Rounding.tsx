import { useState } from 'react';
import { GET_ROUNDING_ACTION, UPDATE_ROUNDING_ACTION, type RoundingSetting } from '@/actions/ServiceFacade';
import {
  FormScreen,
  SideButton,
  SwitchLabel,
  useDraft,
  useOnce,
  useRecord,
  useRights,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TextStyles } from '@/theme';
import { BreakpointField, checkBreakpoint } from './BreakpointField';
import { DividerField } from './DividerField';
import { ModeBar } from './ModeBar';
import { MODES, ORDER, roundingValues, withBreakpoint } from './rounding';

/** How the till rounds its bills. */
export function Rounding() {
  const record = useRecord<RoundingSetting>(() => GET_ROUNDING_ACTION());
  const [refresh, isRefreshing] = useOnce(record.reload);
  const can = useRights();
  const isLocked = !can({ permission: { module: 'rounding', feature: 'update' } });
  const draft = useDraft(roundingValues(record.data));
  // Saving leaves the field, and so takes the multiple that is being typed along.
  const [isTyping, setTyping] = useState(false);
  const { rounding_mode, amount_divider, amount_breakpoint } = draft.values;
  const mode = ORDER.find((name) => MODES[name] === rounding_mode) ?? 'down';

  const save = () => UPDATE_ROUNDING_ACTION(draft.values);

  return (
    <FormScreen
      record={record}
      isRefreshing={isRefreshing}
      onRefresh={refresh}
      isLocked={isLocked}
      onCancel={null}
      onSave={draft.isChanged || isTyping ? save : undefined}
      check={() => (mode === 'automatic' ? checkBreakpoint(amount_breakpoint, amount_divider) : undefined)}
      onSaved={({ data }) => {
        record.replace(data);
        draft.reset();
      }}
    >
      <SwitchLabel
        label={language.rounding}
        disabled={isLocked}
        value={draft.flag('enable').value}
        onSwitch={(on) =>
          draft.set({ enable: on ? 1 : 0, ...(rounding_mode === 0 && { rounding_mode: MODES.down }) })
        }
      />
      <DividerField
        value={amount_divider}
        disabled={isLocked}
        onTyping={setTyping}
        onChange={(divider) => draft.set(withBreakpoint(rounding_mode || MODES.down, divider))}
      />
      <ModeBar
        mode={mode}
        disabled={isLocked || !amount_divider}
        onChange={(next) => next !== mode && draft.set(withBreakpoint(MODES[next], amount_divider))}
      />
      {mode === 'automatic' && (
        <BreakpointField
          value={amount_breakpoint}
          divider={amount_divider}
          disabled={isLocked}
          onChange={(breakpoint) => draft.set({ amount_breakpoint: breakpoint })}
        />
      )}
      <SideButton
        title={language.modSetting.roundSim}
        iconBefore={{ name: 'play-circle', size: 18 }}
        textStyle={TextStyles.semiBold}
        onPress={() =>
          NavigationService.navigate('ROUNDING_NAVIGATOR', { screen: 'ROUNDING_SIMULATION_SCREEN' })
        }
      />
    </FormScreen>
  );
}
