import { useState } from 'react';
import { ModalConfirm, ModalConfirmCancel } from '@/components/SharedComponents';

/** Changes a document's status. A status with a text in `questions` is irreversible, so it is confirmed first. */
export function useStatusChange(
  send: (status: string) => Promise<{ status: boolean }>,
  questions: Record<string, string>,
) {
  /** With the `send` for the document as the user saw it: it may be read again behind the question. */
  const [asked, setAsked] = useState<{ status: string; send: typeof send }>();

  async function setStatus(status: string) {
    if (!(status in questions)) return send(status);
    setAsked({ status, send });
    return { status: false };
  }

  const dialog = {
    onClose: () => setAsked(undefined),
    onConfirm: () => asked && void asked.send(asked.status),
    text: asked && questions[asked.status],
  };
  const question = (
    <>
      <ModalConfirm {...dialog} isVisible={asked !== undefined && asked.status !== 'X'} />
      <ModalConfirmCancel {...dialog} isVisible={asked?.status === 'X'} />
    </>
  );
  return { setStatus, question };
}
