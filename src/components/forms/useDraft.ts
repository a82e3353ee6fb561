import { useState } from 'react';
import { isOn } from '@/utils/values';

/** Number fields report 2500 for a record's "2500.00". */
const isSameNumber = (stored: unknown, typed: unknown) =>
  typeof typed === 'number' && typeof stored === 'string' && stored !== '' && Number(stored) === typed;

const isSame = (stored: unknown, typed: unknown) =>
  stored === typed ||
  isSameNumber(stored, typed) ||
  (typeof stored === 'object' &&
    typeof typed === 'object' &&
    JSON.stringify(stored) === JSON.stringify(typed));

const isWords = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((word) => typeof word === 'string');

/** Adds and removes in `latest` what a user has added to and removed from a list. */
export function listOver<Item>(
  latest: readonly Item[],
  before: readonly Item[],
  after: readonly Item[],
  isSameItem: (a: Item, b: Item) => boolean = Object.is,
) {
  const includes = (list: readonly Item[], item: Item) => list.some((one) => isSameItem(one, item));
  const kept = latest.filter((item) => includes(after, item) || !includes(before, item));
  return [...kept, ...after.filter((item) => !includes(before, item) && !includes(kept, item))];
}

export type Draft<Values extends object> = {
  /** The record merged with the user's edits. */
  values: Values;
  /** Only what differs from the record. */
  changes: Partial<Values>;
  isChanged: boolean;
  /**
   * The user's changes on top of a newer version of the record, for `saveLatest`. In a list of texts, only what the
   * user has added or removed changes. The fields of a group are one choice, such as an amount or a percentage: all
   * are taken from the user if one of them was changed.
   */
  over: (latest: Values, ...groups: (readonly (keyof Values)[])[]) => Values;
  set: (change: Partial<Values>) => void;
  reset: () => void;
  /**
   * Call once the edits are saved and refetched. Drops those of this render, keeping anything typed since.
   */
  dropSaved: () => void;
  /** Props for an `Input`. */
  text: <Name extends keyof Values>(
    name: Name,
  ) => { value: Values[Name]; onChangeText: (value: Values[Name]) => void };
  /** Props for a `SwitchLabel` whose value is stored as 1 or 0. */
  flag: (name: keyof Values) => { value: boolean; onSwitch: (on: boolean) => void };
};

/**
 * Form state as edits on top of a record. The record may arrive late or be refetched: edited fields keep
 * their values, and all others follow the record.
 */
export function useDraft<Values extends object>(record: Values): Draft<Values> {
  const [edits, setEdits] = useState<Partial<Values>>({});
  const set = (change: Partial<Values>) => setEdits((before) => ({ ...before, ...change }));
  const values = { ...record, ...edits };
  const changes = Object.fromEntries(
    Object.entries(edits).filter(([name, value]) => !isSame(record[name as keyof Values], value)),
  ) as Partial<Values>;

  function over(latest: Values, ...groups: (readonly (keyof Values)[])[]) {
    const chosen = groups
      .filter((group) => group.some((name) => name in changes))
      .flatMap((group) => group.map((name) => [name, values[name]]));
    const merged = Object.entries(changes).map(([name, after]) => {
      const [before, now] = [record[name as keyof Values], latest[name as keyof Values]];
      const areWords = isWords(after) && isWords(before) && isWords(now);
      return [name, areWords ? listOver(now, before, after) : after];
    });
    return { ...latest, ...Object.fromEntries([...merged, ...chosen]) } as Values;
  }

  return {
    values,
    changes,
    isChanged: Object.keys(changes).length > 0,
    over,
    set,
    reset: () => setEdits({}),
    dropSaved: () =>
      setEdits(
        (now) =>
          Object.fromEntries(
            Object.entries(now).filter(([name, value]) => value !== edits[name as keyof Values]),
          ) as Partial<Values>,
      ),
    text: (name) => ({
      value: values[name],
      onChangeText: (value) => set({ [name]: value } as unknown as Partial<Values>),
    }),
    flag: (name) => ({
      value: isOn(values[name]),
      onSwitch: (on) => set({ [name]: on ? 1 : 0 } as unknown as Partial<Values>),
    }),
  };
}
