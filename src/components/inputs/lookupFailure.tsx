import { language } from '@/languages';
import { RED, TextStyles } from '@/theme';
import { Icon } from '../views/Icon';

/** Spread over an `Input` whose suggestions failed to load: it says so and offers a retry. */
export function lookupFailure(phase: string | undefined, retry: () => unknown) {
  if (phase !== 'failed') return undefined;
  return {
    // An error text hides while the field is focused, which is when the suggestions are missed.
    errMsg: true,
    desc: language.loadFailed,
    descStyle: TextStyles.regularTinyRed,
    renderRightComponent: () => (
      <Icon name="refresh-cw" color={RED} label="tryAgain" onPress={() => void retry()} />
    ),
  };
}
