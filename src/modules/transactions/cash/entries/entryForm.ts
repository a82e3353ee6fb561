import {
  toForm,
  type CashKind,
  type InexAttachment,
  type TransactionTypeRecord,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { isOn } from '@/utils';

/** Fixed costs, the cost of goods, and the rest: what a franchisor's expense is planned under. */
export const BUDGETS = ['O', 'H', 'L'] as const;

type NewEntry = {
  kind: CashKind;
  type: TransactionTypeRecord;
  date: string;
  time: string;
  amount: number | string;
  staff?: { id: Id };
  notes: string;
  /** Only a franchisor plans its expenses so. */
  budget?: (typeof BUDGETS)[number];
  files: InexAttachment[];
};

/** A new entry as the service takes it, with the files that it already keeps. */
export function entryForm({ kind, type, files, ...entry }: NewEntry) {
  const fileFields = files.flatMap((file, place) =>
    Object.entries({
      is_image: isOn(file.is_image) ? 1 : 0,
      file: file.file,
      file_name: file.file_name,
      photo_width: file.width,
      photo_height: file.height,
    }).map(([name, value]) => [`file[${place}][${name}]`, value ?? '']),
  );
  return toForm({
    trans_type_id: type.id,
    trans_type_name: type.name ?? '',
    type: kind,
    trans_date: `${entry.date} ${entry.time}:00`,
    amount: entry.amount,
    user_id: entry.staff?.id ?? '',
    notes: entry.notes,
    franchisor_budgeting_type_id: kind === 'I' ? 'null' : (entry.budget ?? 0),
    ...Object.fromEntries(fileFields),
  });
}
