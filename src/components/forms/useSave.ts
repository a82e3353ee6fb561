import { Keyboard } from 'react-native';
import { pinStore } from '@/services/pinStore';
import { wait } from '@/utils/values';
import { useLatest } from '../hooks/useLatest';
import { useSingleFlight } from '../hooks/useSingleFlight';

/** Lets the field that loses focus report its last value. */
const AFTER_FIELD = 50;

type Outcome = { status: boolean };

/** Resolves without a result if it has sent nothing. */
export type Save<Result extends Outcome = Outcome> = (() => Promise<Result | undefined>) | undefined;

/** Runs after every accepted save, also when the user has left; see `useIfFocused`. */
export type Saved<Result> = (result: Result & { status: true }) => unknown;

/**
 * Runs a form's save, pinned to the current store. Repeated presses are ignored while it runs. `mayStart` sees the last
 * value of the field that was left, and stops the save by returning false.
 */
export function useSave<Result extends Outcome>(
  onSave: Save<Result>,
  onSaved: Saved<Result>,
  mayStart?: () => boolean,
) {
  const latest = useLatest({ onSave, mayStart });
  const [save, isSaving] = useSingleFlight(async (confirmed?: { onSave: Save<Result> }) => {
    const inStore = pinStore();
    if (!confirmed) {
      Keyboard.dismiss();
      await wait(AFTER_FIELD);
      if (latest.get().mayStart?.() === false) return;
    }
    const result = await inStore(() => (confirmed ?? latest.get()).onSave?.());
    if (result?.status) await onSaved(result as Result & { status: true });
  });
  // What a dialog has confirmed is sent as it was by then.
  return [() => void save(), isSaving, () => void save({ onSave })] as const;
}
