import type { Named } from '@/actions/ServiceFacade';
import { FindMany, PickField, pickLabel } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import { pickers, type Picker, type PickerName } from './pickers';

type Props = {
  kind: PickerName;
  /** Suggests while typing, as the new promotion editor does; otherwise opens a dialog. */
  isTyped?: boolean;
  title?: string;
  picked: Named[];
  onPick: (picked: Named[]) => void;
  disabled?: boolean;
  hasNoChips?: boolean;
};

export function PickerField({ kind, isTyped, title, ...props }: Props) {
  const picker: Picker = pickers[kind];
  const field = { ...props, title: title ?? textOf(picker.title), placeholder: textOf(picker.placeholder) };
  return isTyped ? (
    <FindMany
      {...field}
      textOf={pickLabel}
      searchOnMount={false}
      read={picker.read}
      query={picker.query}
      searchBy={picker.searchBy}
    />
  ) : (
    <PickField {...field} action={picker.read} query={picker.dialogQuery} />
  );
}

type ListProps<List extends string> = Omit<Props, 'picked' | 'onPick'> & {
  list: List;
  values: Record<List, Named[]>;
  set: (change: Partial<Record<List, Named[]>>) => void;
};

/** Picks the rows of one of a form's lists. */
export const ListField = <List extends string>({ list, values, set, ...field }: ListProps<List>) => (
  <PickerField
    {...field}
    picked={values[list]}
    onPick={(picked) => set({ [list]: picked } as Partial<Record<List, Named[]>>)}
  />
);
