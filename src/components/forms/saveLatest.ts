import { language } from '@/languages';
import { readAll } from '@/services/factories';
import { PATIENCE } from '@/services/saves';
import { isPinnedUserGone, pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import { wait } from '@/utils/values';
import { attempt, type ReadRecord } from '../hooks/recordLoader';

const NOT_SENT = { status: false } as const;

let previous: Promise<unknown> = Promise.resolve();

/**
 * For a write whose body also carries fields that the user didn't change: reads the record again and passes it to
 * `send`, so that old values on the screen don't overwrite what a colleague has stored. Sends nothing if that read
 * fails. Such saves go out one after another, or the next one would read what the last one is about to change.
 */
export async function saveLatest<Data, Result extends { status: boolean }>(
  read: ReadRecord<Data>,
  send: (latest: Data) => Promise<Result>,
): Promise<Result | typeof NOT_SENT> {
  const inStore = pinStore();
  const turn = Promise.race([previous, wait(PATIENCE)]);
  const save = turn.then(async () => {
    const latest = await attempt(() => readAll(inStore(read)));
    if (latest?.status) return inStore(() => send(latest.data));
    if (!inStore(isPinnedUserGone)) toast.error(language.notReadAgain);
    return NOT_SENT;
  });
  previous = save.catch(() => undefined);
  return save;
}
