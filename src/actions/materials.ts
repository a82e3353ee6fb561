import {
  read,
  readList,
  remove,
  upload,
  write,
  type ActionOptions,
  type Prepared,
} from '@/services/factories';
import type { Id } from '@/state/records';
import type { Budgeting } from './franchisor';

export type StoredPicture = { id: Id; media: string };

export type MarketingMaterialRecord = {
  id: Id;
  title: string;
  content?: string | null;
  notes?: string | null;
  media?: StoredPicture[] | null;
  created_time?: string;
};

export type MaterialKind = 'img' | 'pdf' | 'link';

export type TrainingMaterialRecord = {
  id: Id;
  title: string;
  document_type: MaterialKind;
  /** The URL of the picture, document or link. */
  source: string;
  created_time?: string;
};

/** The current outlet's franchise data; all figures are preformatted. */
export type MyFranchiseRecord = {
  franchisor?: {
    name?: string;
    logo?: string | null;
    link_facebook?: string | null;
    link_instagram?: string | null;
    link_tiktok?: string | null;
  } | null;
  indicator?: { locking_cost_description?: string | null; accepted_date_human?: string } | null;
  budgeting?: Budgeting | null;
};

type Documents<Record> = { [reader in 'franchisor' | 'outlet']?: { [documents: string]: Record[] } };

const documents = <Record>(reader: 'franchisor' | 'outlet', name: string): ActionOptions<Record[]> => ({
  pick: ({ data }) => (data as Documents<Record> | null)?.[reader]?.[name] ?? [],
});

const told: ActionOptions<Record<string, unknown>> = { overlay: true, done: ({ message }) => message };
const removed: ActionOptions<unknown> = { done: ({ message }) => message };

export const GET_MATERIAL_MARKETING_ACTION = readList<MarketingMaterialRecord>(
  'GET_MATERIAL_MARKETING',
  documents('franchisor', 'marketing_document'),
);
export const POST_MATERIAL_MARKETING_ACTION = upload('GET_MATERIAL_MARKETING', told);
export const EDIT_MATERIAL_MARKETING_ACTION = upload('GET_MATERIAL_MARKETING', told);
export const DELETE_MATERIAL_MARKETING_ACTION = remove('GET_MATERIAL_MARKETING', removed);

export const GET_MATERIAL_TRAINING_ACTION = readList<TrainingMaterialRecord>(
  'GET_MATERIAL_TRAINING',
  documents('franchisor', 'trainee_document'),
);
export const POST_IMAGE_MATERIAL_TRAINING_ACTION = upload('GET_MATERIAL_TRAINING', told);
export const POST_FILE_MATERIAL_TRAINING_ACTION = upload('GET_MATERIAL_TRAINING', told);

type LinkBody = { title: string; link: string };
export const POST_LINK_MATERIAL_TRAINING_ACTION = write<Record<string, unknown>, LinkBody>(
  'POST',
  'GET_MATERIAL_TRAINING',
  told,
);
export const EDIT_IMAGE_MATERIAL_TRAINING_ACTION = upload('GET_MATERIAL_TRAINING', told);
export const EDIT_FILE_MATERIAL_TRAINING_ACTION = upload('GET_MATERIAL_TRAINING', told);
export const EDIT_LINK_MATERIAL_TRAINING_ACTION = write<
  Record<string, unknown>,
  Prepared<LinkBody & { _method: string }>
>('POST', 'GET_MATERIAL_TRAINING', told);
export const DELETE_IMAGE_MATERIAL_TRAINING_ACTION = remove('GET_MATERIAL_TRAINING', removed);
export const DELETE_FILE_MATERIAL_TRAINING_ACTION = remove('GET_MATERIAL_TRAINING', removed);
export const DELETE_LINK_MATERIAL_TRAINING_ACTION = remove('GET_MATERIAL_TRAINING', removed);

export const GET_FRANCHISE_MATERIAL_MARKETING_ACTION = readList<MarketingMaterialRecord>(
  'GET_MATERIAL_MARKETING_OUTLET',
  documents('outlet', 'marketing_document'),
);
export const GET_FRANCHISE_MATERIAL_TRAINING_ACTION = readList<TrainingMaterialRecord>(
  'GET_MATERIAL_TRAINING_OUTLET',
  documents('outlet', 'trainee_document'),
);
export const GET_MY_FRANCHISE_ACTION = read<MyFranchiseRecord>('GET_MY_FRANCHISE');
