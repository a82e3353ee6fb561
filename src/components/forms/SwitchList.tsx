import { textOf, type TextKey } from '@/languages';
import { SwitchLabel } from '../inputs/SwitchLabel';

/** A switch of a settings record. */
export type SwitchRow<Field extends string> = { field: Field; label: TextKey; desc?: TextKey };

type Props<Field extends string> = {
  rows: readonly SwitchRow<Field>[];
  /** What `useSavedSettings` and `useDraft` give for a field. */
  flag: (field: Field) => { value: boolean; disabled?: boolean; onSwitch: (on: boolean) => void };
};

/** The switches of a settings page, from a table. */
export const SwitchList = <Field extends string>({ rows, flag }: Props<Field>) =>
  rows.map(({ field, label, desc }) => (
    <SwitchLabel key={field} label={textOf(label)} desc={desc && textOf(desc)} {...flag(field)} />
  ));
