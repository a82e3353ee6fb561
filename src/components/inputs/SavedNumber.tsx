import { useState } from 'react';
import { wait } from '@/utils/values';
import { Input } from './Input';

/** The press that ends the editing reaches its button before the busy overlay comes. */
const AFTER_PRESS = 150;

type Props = {
  title: string;
  value?: number | string | null;
  /** The record that holds the value: one that was read anew replaces what was typed. */
  of: object;
  /** Each time the user leaves the field. */
  onSave: (value: number) => Promise<unknown>;
  currency?: boolean;
  readOnly?: boolean;
  disabled?: boolean;
};

/** A number in a list that is stored as soon as the user leaves its field. */
export function SavedNumber({ value, of, onSave, ...field }: Props) {
  const [typed, setTyped] = useState<number>();
  const [isBusy, setBusy] = useState(false);
  const [followed, setFollowed] = useState(of);
  if (followed !== of) {
    setFollowed(of);
    if (!isBusy) setTyped(undefined);
  }

  async function save(next: number) {
    // A browser lets one enter a field that can only be read.
    if (field.readOnly || field.disabled) return;
    await wait(AFTER_PRESS);
    await onSave(next);
    setBusy(false);
  }

  return (
    <Input
      {...field}
      decimal
      value={typed ?? value ?? 0}
      onFocus={() => setBusy(true)}
      onChangeText={setTyped}
      onEndEditing={(_submitted, next) => void save(next)}
    />
  );
}
