import { readList, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

export type SatisfactionMeasureRecord = { id: Id; name: string; is_enable?: Flag | boolean | null };

const done = { done: 'success' } as const;

export const GET_CUSTOMER_SATISFACTION_ACTION =
  readList<SatisfactionMeasureRecord>('GET_SATISFACTION_MEASURES');
export const ADD_SATISFACTION_MEASURE_ACTION = write<SatisfactionMeasureRecord, { name: string }>(
  'POST',
  'ADD_SATISFACTION_MEASURES',
  done,
);
export const UPDATE_SATISFACTION_MEASURE_ACTION = write<
  SatisfactionMeasureRecord,
  { is_enable: 0 | 1; name: string }
>('PUT', 'UPDATE_SATISFACTION_MEASURES', done);
export const DELETE_SATISFACTION_MEASURE_ACTION = removeByPost('DELETE_SATISFACTION_MEASURES', done);
