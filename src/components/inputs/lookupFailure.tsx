import { language } from '@/languages';
import { RED } from '@/theme';
import { Icon } from '../media/Icon';
import { liveError } from './liveError';

/** Spread over an `Input` whose suggestions failed to load: it says so and offers a retry. */
export function lookupFailure(phase: string | undefined, retry: () => unknown) {
  if (phase !== 'failed') return undefined;
  return {
    ...liveError(language.loadFailed),
    renderRightComponent: () => (
      <Icon name="refresh-cw" color={RED} label="tryAgain" onPress={() => void retry()} />
    ),
  };
}
