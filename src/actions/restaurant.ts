import {
  byBodyStatus,
  read,
  readList,
  readOne,
  removeByPost,
  write,
  type Prepared,
} from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { Flag, Id } from '@/state/records';
import { toast } from '@/state/overlays';
import { language } from '@/languages';

const changed = { done: 'successfully_updated' } as const;
const sorted = { ...changed, judge: byBodyStatus } as const;

type Sorting = Prepared<{ sorted_ids: { id?: Id }[] | null }>;

/** `row` and `col` are -1 for a table that is not placed yet. */
export type RestoTable = { id: Id; name: string; row: number; col: number };

/** A room or area with its tables. */
export type RestoLayout = {
  id: Id;
  name: string;
  /** Comma-separated table names. */
  table_name?: string | null;
  rows?: number | null;
  cols?: number | null;
  items?: RestoTable[];
};

type LayoutBody = { name: string; table_numbers: string };

export const GET_LAYOUT_RESTO_ACTION = readList<RestoLayout>('LAYOUT_RESTO');
export const GET_DETAIL_LAYOUT_RESTO_ACTION = readOne<RestoLayout>('DETAIL_LAYOUT_RESTO');
export const ADD_LAYOUT_RESTO_ACTION = write<RestoLayout | null, LayoutBody>('POST', 'ADD_LAYOUT_RESTO', {
  done: 'success_add_layout',
});
export const EDIT_LAYOUT_RESTO_ACTION = write<RestoLayout | null, LayoutBody>(
  'PUT',
  'UPDATE_LAYOUT_RESTO',
  changed,
);
export const DELETE_LAYOUT_RESTO_ACTION = removeByPost('DELETE_LAYOUT_RESTO');
export const SORT_LAYOUT_RESTO_ACTION = write<unknown, Sorting>('POST', 'SORT_LAYOUT_RESTO', sorted);

export const UPDATE_LAYOUT_RESTO_GRID_ACTION = write<
  { rows: number; cols: number } | null,
  Prepared<{ id: Id; rows: number; cols: number }>
>('POST', 'LAYOUT_RESTO_GRID');
export const UPDATE_LAYOUT_RESTO_LAYOUT_ACTION = write<
  unknown,
  Prepared<{ id: Id; items: Omit<RestoTable, 'name'>[] }>
>('POST', 'LAYOUT_RESTO_LAYOUT', { ...changed, overlay: false });

/** A meal course, such as starters, in serving order. */
export type CourseLineGroup = { id: Id; name: string };

export const GET_COURSE_LINE_GROUPING_ACTION = readList<CourseLineGroup>('COURSE_LINE_GROUPING');
export const ADD_COURSE_LINE_GROUPING_ACTION = write<CourseLineGroup, { name: string }>(
  'POST',
  'COURSE_LINE_GROUPING',
  { done: 'success_add_course_line' },
);
export const EDIT_COURSE_LINE_GROUPING_ACTION = write<CourseLineGroup, { name: string }>(
  'PUT',
  'COURSE_LINE_GROUPING',
  changed,
);
export const DELETE_COURSE_LINE_GROUPING_ACTION = removeByPost('COURSE_LINE_GROUPING');
export const SORT_COURSE_LINE_GROUPING_ACTION = write<unknown, Sorting>(
  'POST',
  'SORT_COURSE_LINE_GROUPING',
  sorted,
);

export const GET_POS_DINE_IN = read<{ disable_dine_in?: Flag | null }>('POS_DISABLE_DINE_IN');
export const GET_POS_LOCAL_SERVER = read<{ pos_local_server?: string | null }>('POS_LOCAL_SERVER');
export const GET_POS_BILLING = read<{ pos_resto_bill_before_meal?: Flag | null }>('POS_BILLING');

export type RestoSettings = {
  disable_dine_in: 0 | 1;
  pos_local_server: string;
  pos_resto_bill_before_meal: 0 | 1;
};

const quiet = { overlay: false, isAboutAll: true } as const;
const saveDineIn = write<unknown, Pick<RestoSettings, 'disable_dine_in'>>(
  'POST',
  'UPDATE_POS_DISABLE_DINE_IN',
  quiet,
);
const saveLocalServer = write<unknown, Pick<RestoSettings, 'pos_local_server'>>(
  'POST',
  'UPDATE_POS_LOCAL_SERVER',
  quiet,
);
const saveBilling = write<unknown, Pick<RestoSettings, 'pos_resto_bill_before_meal'>>(
  'POST',
  'UPDATE_POS_BILLING',
  quiet,
);

/** Sends only what has changed: each setting has a right of its own. A refusal does not stop the following ones. */
export async function SAVE_RESTO_SETTINGS_ACTION(changes: Partial<RestoSettings>) {
  const inStore = pinStore();
  const { disable_dine_in, pos_local_server, pos_resto_bill_before_meal } = changes;
  const results = [
    disable_dine_in !== undefined && (await saveDineIn({ disable_dine_in })),
    pos_local_server !== undefined && (await inStore(() => saveLocalServer({ pos_local_server }))),
    pos_resto_bill_before_meal !== undefined &&
      (await inStore(() => saveBilling({ pos_resto_bill_before_meal }))),
  ];
  const status = results.every((result) => !result || result.status);
  if (status) toast.success(language.successfully_updated);
  return { status };
}
