import { Keyboard } from 'react-native';
import { pinStore } from '@/services/pinStore';
import { wait } from '@/utils/values';
import { useLatest } from '../hooks/useLatest';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { editCount } from './useDraft';

/** Lets the field that loses focus report its last value. */
const AFTER_FIELD = 50;

type Outcome = { status: boolean };

/** Resolves without a result if it has sent nothing. */
export type Save<Result extends Outcome = Outcome> = (() => Promise<Result | undefined>) | undefined;

/**
 * Runs after every accepted save, also when the user has left; see `useIfFocused`. `wasTyped` tells that something was
 * typed during the save, which closing the form would lose.
 */
export type Saved<Result> = (result: Result & { status: true }, wasTyped: boolean) => unknown;

type Sending<Result extends Outcome> = { onSave: Save<Result>; onSaved: Saved<Result> };

/**
 * Runs a form's save, pinned to the current store. Repeated presses are ignored while it runs. `mayStart` sees the last
 * value of the field that was left, and stops the save by returning false.
 */
export function useSave<Result extends Outcome>(
  onSave: Save<Result>,
  onSaved: Saved<Result>,
  mayStart?: () => boolean,
) {
  const latest = useLatest({ onSave, onSaved, mayStart });
  const [save, isSaving] = useSingleFlight(async (confirmed?: Sending<Result>) => {
    const inStore = pinStore();
    if (!confirmed) {
      Keyboard.dismiss();
      await wait(AFTER_FIELD);
      if (latest.get().mayStart?.() === false) return;
    }
    const sending = confirmed ?? latest.get();
    const answer = inStore(() => sending.onSave?.());
    // The save itself may have moved a date.
    const edits = editCount();
    const result = await answer;
    if (result?.status) await sending.onSaved(result as Result & { status: true }, editCount() > edits);
  });
  // What a dialog has confirmed is sent as it was by then.
  return [() => void save(), isSaving, () => void save({ onSave, onSaved })] as const;
}
