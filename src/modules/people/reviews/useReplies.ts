import { useEffect, useEffectEvent, useState } from 'react';
import { UPDATE_CUSTOMER_REVIEW_ACTION } from '@/actions/ServiceFacade';
import { useIsScreenFocused } from '@/components/SharedComponents';
import { pinStore, type InStore } from '@/services/pinStore';
import type { Id } from '@/state/records';

type Draft = {
  text: string;
  inStore: InStore;
  /** While it is being sent. */
  answer?: Promise<{ status: boolean }>;
  isRefused?: boolean;
};

/**
 * Keeps what was typed as replies until it is stored or cancelled, as the list takes a review away that is scrolled far
 * out of sight. It goes out at the latest when another review is answered or the screen is left.
 */
export function useReplies(replying: Id | undefined, onStored: (id: Id) => void) {
  const [drafts] = useState(() => new Map<Id, Draft>());

  async function store(pk: Id, draft: Draft) {
    const { inStore, text: value } = draft;
    const { status } = await inStore(() => UPDATE_CUSTOMER_REVIEW_ACTION({ pk, name: 'reply', value }));
    Object.assign(draft, { answer: undefined, isRefused: !status });
    if (status && drafts.get(pk) === draft) {
      drafts.delete(pk);
      onStored(pk);
    }
    return { status };
  }

  /** Leaving the screen can also blur the field, and the reply still goes out once. */
  async function send(id: Id) {
    const draft = drafts.get(id);
    return draft ? (draft.answer ??= store(id, draft)) : { status: true };
  }

  const isFocused = useIsScreenFocused();
  // On a device, a field that is taken away reports no blur.
  const leave = useEffectEvent(() => drafts.forEach(({ isRefused }, id) => isRefused || void send(id)));
  useEffect(() => () => leave(), [replying, isFocused]);

  return {
    draftOf: (id: Id) => drafts.get(id),
    type: (id: Id, text: string) => void drafts.set(id, { text, inStore: pinStore() }),
    /** What is on its way stays until it is stored. */
    drop(id: Id) {
      if (!drafts.get(id)?.answer) drafts.delete(id);
    },
    send,
  };
}
