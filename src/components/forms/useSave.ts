import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { pinStore } from '@/services/storeScope';
import { wait } from '@/utils/values';
import { useOnce } from '../hooks/useOnce';

/** What is typed in the field that is left now belongs to the form too. */
const AFTER_FIELD = 50;

type Answer = { status: boolean };

export type Save<Result extends Answer = Answer> = (() => Promise<Result>) | undefined;

/** Gets what the service answered to a save that it accepted. */
export type Saved<Result> = (result: Result & { status: true }) => unknown;

/** The save of a form: one press, one write, and what follows its success. */
export function useSave<Result extends Answer>(
  onSave: Save<Result>,
  onSaved: Saved<Result>,
  /** Sends the values that a dialog confirmed, not the latest ones. */
  isConfirmed = false,
) {
  const latest = useRef(onSave);
  useEffect(() => {
    latest.current = onSave;
  });
  return useOnce(async () => {
    const inStore = pinStore();
    Keyboard.dismiss();
    if (!isConfirmed) await wait(AFTER_FIELD);
    const result = await inStore(() => (isConfirmed ? onSave : latest.current)?.());
    if (result?.status) await onSaved(result as Result & { status: true });
  });
}
