import { useEffect } from 'react';
import { config, store, type RootState } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';
import { rememberStore } from '@/services/pinStore';
import { whenNotTyping } from '@/services/whenNotTyping';
import { useAppSelector } from '@/state/hooks';
import { isOn } from '@/utils';

const SURVEYS = {
  CSAT_SCREEN: {
    wait: 25_000,
    isDue: ({ auth, dashboard }: RootState) => isOn(auth.csat?.survey) && !dashboard._clickCsat,
  },
  NETPROMOTOR_SCREEN: {
    wait: 30_000,
    isDue: ({ auth }: RootState) => isOn(auth.netpromotor?.survey),
  },
};

/** Opens pending surveys after a delay, on top of whatever screen is focused. */
export function useSurveyPrompts() {
  usePrompt('CSAT_SCREEN');
  usePrompt('NETPROMOTOR_SCREEN');
}

function usePrompt(screen: keyof typeof SURVEYS) {
  const { wait, isDue } = SURVEYS[screen];
  const isWanted = useAppSelector(isDue);
  useEffect(() => {
    if (!isWanted || !config.PUBLISHED) return;
    const isCurrent = rememberStore();
    whenNotTyping(() => {
      if (isCurrent() && isDue(store.getState())) NavigationService.navigate(screen);
    }, wait);
  }, [isWanted, isDue, screen, wait]);
}
