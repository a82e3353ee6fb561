import { useState } from 'react';
import { ConfirmDialog } from '@/components/SharedComponents';

/**
 * Changes the status of a document. What `questions` has a text for can't be taken back: it is asked about first,
 * however it was chosen.
 */
export function useStatusChange(
  send: (status: string) => Promise<boolean>,
  questions: Record<string, string>,
) {
  const [asked, setAsked] = useState<string>();

  async function setStatus(next: string) {
    if (!(next in questions)) return send(next);
    setAsked(next);
    return false;
  }

  const question = (
    <ConfirmDialog
      kind={asked === 'X' ? 'cancel' : 'confirm'}
      isVisible={asked !== undefined}
      onClose={() => setAsked(undefined)}
      onConfirm={() => asked && void send(asked)}
      text={asked && questions[asked]}
    />
  );
  return { setStatus, question };
}
