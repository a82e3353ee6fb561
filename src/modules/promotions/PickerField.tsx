import type { Named } from '@/actions/ServiceFacade';
import { PickField, TypedPickField } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import { pickers, type Picker, type PickerName } from './pickers';

type Props = {
  of: PickerName;
  /** Suggests while typing, as the new promotion editor does; otherwise opens a dialog. */
  isTyped?: boolean;
  title?: string;
  picked: Named[];
  onPick: (picked: Named[]) => void;
  disabled?: boolean;
  hasNoChips?: boolean;
};

export function PickerField({ of, isTyped, title, ...props }: Props) {
  const picker: Picker = pickers[of];
  const field = { ...props, title: title ?? textOf(picker.title), placeholder: textOf(picker.placeholder) };
  return isTyped ? (
    <TypedPickField {...field} read={picker.read} query={picker.query} searchBy={picker.searchBy} />
  ) : (
    <PickField {...field} action={picker.read} query={picker.dialogQuery} />
  );
}
