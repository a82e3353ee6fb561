import { useEffect, useRef } from 'react';
import {
  dispatch,
  sendForm,
  SET_ATTACHMENT_ACTION,
  store,
  toForm,
  UPLOAD_ATTACHMENT_ACTION,
  type InexAttachment,
} from '@/actions/ServiceFacade';
import type { PickedFile } from '@/platform/files';
import { useAppSelector } from '@/state/hooks';
import { useConcurrentTasks } from '../../useConcurrentTasks';

const kept = () => store.getState().transaction.attachment as InexAttachment[];
const filesWithout = (gone?: InexAttachment) => kept().filter(({ file }) => !gone || file !== gone.file);

/** Attachments of an unsaved entry. Each is uploaded at once and linked when the entry is saved. */
export function useNewFiles() {
  const files = useAppSelector((state) => state.transaction.attachment) as InexAttachment[];
  const [run, isBusy] = useConcurrentTasks();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      dispatch(SET_ATTACHMENT_ACTION([]));
    };
  }, []);

  const add = (file: PickedFile, insteadOf?: InexAttachment) =>
    run(async () => {
      const sent = await sendForm(UPLOAD_ATTACHMENT_ACTION, toForm({ 'file[0]': file }));
      // An upload that finishes after the form has closed must not end up in the next form.
      if (sent.status && isOpen.current)
        dispatch(SET_ATTACHMENT_ACTION([...filesWithout(insteadOf), ...(sent.data ?? [])]));
    });

  return {
    files,
    isBusy,
    onAdd: add,
    onDelete: (file: InexAttachment) => dispatch(SET_ATTACHMENT_ACTION(filesWithout(file))),
  };
}
