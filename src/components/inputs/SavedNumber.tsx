import { useState } from 'react';
import { wait } from '@/utils/values';
import { useDebouncedSave } from '../hooks/useDebouncedSave';
import { Input } from './Input';

/** Lets the tap that blurred the field reach its button before the loading overlay appears. */
const AFTER_PRESS = 150;

type Props = {
  title: string;
  value?: number | string | null;
  /** The record that holds the value. A refetched record replaces the typed text. */
  record: object;
  /** Called when the field is left, if the value was changed. */
  onSave: (value: number) => Promise<unknown>;
  currency?: boolean;
  prefixDecimal?: number;
  rightPlaceholder?: string;
  readOnly?: boolean;
  disabled?: boolean;
};

/** A number field in a list row that saves when it is left. */
export function SavedNumber({ value, record, onSave, ...field }: Props) {
  const [typed, setTyped] = useState<number>();
  const [isBusy, setBusy] = useState(false);
  // A recycled row or a closed page unmounts the field without a blur.
  const unsaved = useDebouncedSave();
  const [followed, setFollowed] = useState(record);
  if (followed !== record) {
    setFollowed(record);
    if (!isBusy) setTyped(undefined);
  }

  function type(next: number) {
    setTyped(next);
    unsaved.put(() => onSave(next));
  }

  async function leave() {
    await wait(AFTER_PRESS);
    await unsaved.settle();
    setBusy(false);
  }

  return (
    <Input
      {...field}
      decimal
      value={typed ?? value ?? 0}
      onFocus={() => setBusy(true)}
      onChangeText={type}
      onEndEditing={() => void leave()}
    />
  );
}
