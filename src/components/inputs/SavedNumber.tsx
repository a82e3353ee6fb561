import { useState } from 'react';
import { pinStore } from '@/services/storeScope';
import { wait } from '@/utils/values';
import { useLateSave } from '../hooks/useLateSave';
import { Input } from './Input';

/** Lets the tap that blurred the field reach its button before the loading overlay appears. */
const AFTER_PRESS = 150;

type Props = {
  title: string;
  value?: number | string | null;
  /** The record that holds the value. A refetched record replaces the typed text. */
  of: object;
  /** Called on every blur. */
  onSave: (value: number) => Promise<unknown>;
  currency?: boolean;
  readOnly?: boolean;
  disabled?: boolean;
};

/** A number field in a list row that saves on blur. */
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
    // Browsers also focus and blur read-only fields.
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
