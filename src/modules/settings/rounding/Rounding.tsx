import { GET_ROUNDING_ACTION, UPDATE_ROUNDING_ACTION, type RoundingRecord } from '@/actions/ServiceFacade';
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
  const record = useRecord<RoundingRecord>(() => GET_ROUNDING_ACTION());
  const [refresh, isRefreshing] = useOnce(record.reload);
  const can = useRights();
  const isLocked = !can({ permission: { module: 'rounding', feature: 'update' } });
  const draft = useDraft(roundingValues(record.data));
  const { rounding_mode, amount_divider, amount_breakpoint } = draft.values;
  const mode = ORDER.find((name) => MODES[name] === rounding_mode) ?? 'down';

  const save = () => UPDATE_ROUNDING_ACTION({ ...draft.values, rounding_mode: String(rounding_mode) });

  return (
    <FormScreen
      record={record}
      isRefreshing={isRefreshing}
      onRefresh={refresh}
      isLocked={isLocked}
      onCancel={draft.isChanged ? draft.reset : null}
      onSave={draft.isChanged ? save : undefined}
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
