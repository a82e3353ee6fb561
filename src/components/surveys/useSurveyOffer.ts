import { useEffect, useEffectEvent } from 'react';
import { ROLES } from '@/constants/people';
import { useAppSelector } from '@/state/hooks';

type Offer = {
  /** Whether the user of the selected store is one to ask at all. */
  isFor: boolean;
  /** Asks the service whether it wants the answers now. */
  isDue?: () => Promise<boolean>;
  /** How long the user is left alone first, in milliseconds. */
  after: number;
  open: () => void;
  close: () => void;
};

/** Opens a survey by itself, once for each store that is selected. Signing out or another store calls it off. */
export function useSurveyOffer({ isFor, after, ...offer }: Offer) {
  const shop = useAppSelector(({ auth }) => auth.isAuthenticated && auth.store.url_id);
  const isDue = useEffectEvent(async () => (await offer.isDue?.()) ?? true);
  const open = useEffectEvent(offer.open);
  const close = useEffectEvent(offer.close);
  useEffect(() => (shop ? () => close() : undefined), [shop]);
  useEffect(() => {
    if (!shop || !isFor) return undefined;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void isDue().then((due) => {
      if (due && !isOver) timer = setTimeout(open, after);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [shop, isFor, after]);
}

/** Whether the user leads the selected store. */
export const useIsOwnerOrSupervisor = () =>
  useAppSelector(({ auth }) => [ROLES.OW.id, ROLES.SP.id].some((id) => id === auth.store.role_id));
