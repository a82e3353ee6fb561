import { useState } from 'react';
import { ModalConfirm, ModalConfirmCancel } from '@/components/SharedComponents';

/** Changes a document's status. A status with a text in `questions` is irreversible, so it is confirmed first. */
export function useStatusChange(
  send: (status: string) => Promise<{ status: boolean }>,
  questions: Record<string, string>,
) {
  const [asked, setAsked] = useState<string>();

  async function setStatus(next: string) {
    if (!(next in questions)) return send(next);
    setAsked(next);
    return { status: false };
  }

  const dialog = {
    onClose: () => setAsked(undefined),
    onConfirm: () => asked && void send(asked),
    text: asked && questions[asked],
  };
  const question = (
    <>
      <ModalConfirm {...dialog} isVisible={asked !== undefined && asked !== 'X'} />
      <ModalConfirmCancel {...dialog} isVisible={asked === 'X'} />
    </>
  );
  return { setStatus, question };
}
