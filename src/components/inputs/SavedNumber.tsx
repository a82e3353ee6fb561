import { useState } from 'react';
import { pinStore } from '@/services/storeScope';
import { wait } from '@/utils/values';
import { useLateSave } from '../hooks/useLateSave';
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
  // A recycled row or a closed page unmounts the field without a blur.
  const unsaved = useLateSave();
  const [followed, setFollowed] = useState(of);
  if (followed !== of) {
    setFollowed(of);
    if (!isBusy) setTyped(undefined);
  }

  function type(next: number) {
    setTyped(next);
    unsaved.put(() => onSave(next));
  }

  async function save(next: number) {
    // A browser lets one enter a field that can only be read.
    if (field.readOnly || field.disabled) return;
    unsaved.drop();
    const inStore = pinStore();
    await wait(AFTER_PRESS);
    await inStore(() => onSave(next));
    setBusy(false);
  }

  return (
    <Input
      {...field}
      decimal
      value={typed ?? value ?? 0}
      onFocus={() => setBusy(true)}
      onChangeText={type}
      onEndEditing={(_submitted, next) => void save(next)}
    />
  );
}
