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

export type Draft<Values extends object> = {
  /** The record with what the user has changed in it. */
  values: Values;
  /** Only what differs from the record. */
  changes: Partial<Values>;
  isChanged: boolean;
  set: (change: Partial<Values>) => void;
  reset: () => void;
  /** Drops the edits of this render, once they are saved and read back; what was typed since stays. */
  dropSaved: () => void;
  /** For a field: its value, and what takes a new one. */
  text: <Name extends keyof Values>(
    name: Name,
  ) => { value: Values[Name]; onChangeText: (value: Values[Name]) => void };
  /** For a switch whose flag is 1 or 0. */
  flag: (name: keyof Values) => { value: boolean; onSwitch: (on: boolean) => void };
};

/**
 * What a user types over a record. The record may come late or be read again: fields that were touched keep what
 * was typed, all others follow the record.
 */
export function useDraft<Values extends object>(record: Values): Draft<Values> {
  const [edits, setEdits] = useState<Partial<Values>>({});
  const set = (change: Partial<Values>) => setEdits((before) => ({ ...before, ...change }));
  const values = { ...record, ...edits };
  const changes = Object.fromEntries(
    Object.entries(edits).filter(([name, value]) => !isSame(record[name as keyof Values], value)),
  ) as Partial<Values>;
  return {
    values,
    changes,
    isChanged: Object.keys(changes).length > 0,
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
