import { textOf, type TextKey } from '@/languages';
import { SwitchLabel } from '../inputs/SwitchLabel';

export type SwitchRow<Field extends string> = { field: Field; label: TextKey; desc?: TextKey };

type Props<Field extends string> = {
  rows: readonly SwitchRow<Field>[];
  /** The `flag` function of `useSavedSettings` or `useDraft`. */
  flag: (field: Field) => { value: boolean; disabled?: boolean; onSwitch: (on: boolean) => void };
};

/** Renders one settings switch per row. */
export const SwitchList = <Field extends string>({ rows, flag }: Props<Field>) =>
  rows.map(({ field, label, desc }) => (
    <SwitchLabel key={field} label={textOf(label)} desc={desc && textOf(desc)} {...flag(field)} />
  ));
