import {
  DELETE_FILE_MATERIAL_TRAINING_ACTION,
  DELETE_IMAGE_MATERIAL_TRAINING_ACTION,
  DELETE_LINK_MATERIAL_TRAINING_ACTION,
  EDIT_FILE_MATERIAL_TRAINING_ACTION,
  EDIT_IMAGE_MATERIAL_TRAINING_ACTION,
  EDIT_LINK_MATERIAL_TRAINING_ACTION,
  GET_MATERIAL_TRAINING_ACTION,
  POST_FILE_MATERIAL_TRAINING_ACTION,
  POST_IMAGE_MATERIAL_TRAINING_ACTION,
  POST_LINK_MATERIAL_TRAINING_ACTION,
  sendForm,
  toForm,
  type MaterialKind,
  type TrainingMaterialRecord,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { appendFile, type PickedFile } from '@/platform/files';
import { readRow } from '@/services/factories';
import { update, type Edits } from '@/services/update';
import type { Id } from '@/state/records';

/** `source` is the typed link or the stored file; `picked` replaces that file. */
export type TrainingFields = { title: string; source: string; picked?: PickedFile };

type Result = Promise<{ status: boolean }>;

type Kind = {
  title: TextKey;
  label: TextKey;
  add: (fields: TrainingFields) => Result;
  edit: (edits: Edits<TrainingFields>, id: Id) => Result;
  remove: (id: Id) => Result;
};

const newFile = ({ title, picked }: TrainingFields) => toForm({ title, ...(picked && { file: picked }) });

async function changedFile({ title, picked }: TrainingFields) {
  const form = await toForm({ _method: 'PATCH', title, status_update: 0 });
  if (picked) {
    form.append('status_update', '1');
    await appendFile(form, 'file', picked);
  }
  return form;
}

export const fieldsOf = (item?: TrainingMaterialRecord): TrainingFields => ({
  title: item?.title ?? '',
  source: item?.source ?? '',
});

const material = {
  read: (id: Id) => readRow(GET_MATERIAL_TRAINING_ACTION, id),
  values: fieldsOf,
};

export const TRAINING_KINDS: Record<MaterialKind, Kind> = {
  img: {
    title: 'titleImage',
    label: 'image',
    add: (fields) => sendForm(POST_IMAGE_MATERIAL_TRAINING_ACTION, newFile(fields)),
    edit: update(EDIT_IMAGE_MATERIAL_TRAINING_ACTION, { ...material, body: changedFile }),
    remove: DELETE_IMAGE_MATERIAL_TRAINING_ACTION,
  },
  pdf: {
    title: 'titleFile',
    label: 'filePdf',
    add: (fields) => sendForm(POST_FILE_MATERIAL_TRAINING_ACTION, newFile(fields)),
    edit: update(EDIT_FILE_MATERIAL_TRAINING_ACTION, { ...material, body: changedFile }),
    remove: DELETE_FILE_MATERIAL_TRAINING_ACTION,
  },
  link: {
    title: 'titleLink',
    label: 'linkUrl',
    add: ({ title, source }) => POST_LINK_MATERIAL_TRAINING_ACTION({ title, link: source }),
    edit: update(EDIT_LINK_MATERIAL_TRAINING_ACTION, {
      ...material,
      body: ({ title, source }) => ({ title, link: source, _method: 'PATCH' }),
    }),
    remove: DELETE_LINK_MATERIAL_TRAINING_ACTION,
  },
};
