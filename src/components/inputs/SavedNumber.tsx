import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { pinStore } from '@/services/pinStore';
import { wait } from '@/utils/values';
import { useDebouncedSave } from '../hooks/useDebouncedSave';
import { useIsStale } from '../layout/staleScope';
import { Input } from './Input';

/** Lets the tap that blurred the field reach its button before the loading overlay appears. */
const AFTER_PRESS = 150;

type Props = {
  title: string;
  value?: number | string | null;
  /** The record that holds the value. A refetched record replaces the typed text. */
  record: object;
  /** Called on every blur. */
  onSave: (value: number) => Promise<unknown>;
  currency?: boolean;
  readOnly?: boolean;
  disabled?: boolean;
};

/** A number field in a list row that saves on blur. */
export function SavedNumber({ value, record, onSave, ...field }: Props) {
  const [typed, setTyped] = useState<number>();
  const [isBusy, setBusy] = useState(false);
  // A recycled row or a closed page unmounts the field without a blur.
  const unsaved = useDebouncedSave();
  const isStale = useIsStale();
  const isEdited = useRef(false);
  /** Typed over stale data and left; it is saved once the data is fresh. */
  const waiting = useRef<number>(undefined);
  const [followed, setFollowed] = useState(record);
  if (followed !== record) {
    setFollowed(record);
    if (!isBusy) setTyped(undefined);
  }

  function type(next: number) {
    setTyped(next);
    isEdited.current = true;
    unsaved.put(() => onSave(next));
  }

  async function save(next: number) {
    unsaved.drop();
    isEdited.current = false;
    const inStore = pinStore();
    await wait(AFTER_PRESS);
    await inStore(() => onSave(next));
    setBusy(false);
  }

  function enter() {
    waiting.current = undefined;
    setBusy(true);
  }

  function leave(next: number) {
    // Browsers also focus and blur read-only fields.
    if (field.readOnly || field.disabled) return;
    if (!isStale) void save(next);
    else if (isEdited.current) waiting.current = next;
    else setBusy(false);
  }

  const saveWaiting = useEffectEvent(() => {
    if (waiting.current !== undefined) void save(waiting.current);
    waiting.current = undefined;
  });
  useEffect(() => {
    if (!isStale) saveWaiting();
  }, [isStale]);

  return (
    <Input
      {...field}
      decimal
      value={typed ?? value ?? 0}
      onFocus={enter}
      onChangeText={type}
      onEndEditing={(_submitted, next) => leave(next)}
    />
  );
}
