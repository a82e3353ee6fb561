import { pause } from '../overlays/afterDialog';

/** Time for the second tap of two. It would hit the same button of the screen below, and leave that too. */
const SECOND_TAP = 300;

/** Goes back from a screen, and no further if its button is tapped twice. */
export function goBackOnce(navigation?: { isFocused(): boolean; goBack(): void }) {
  if (!navigation?.isFocused()) return;
  navigation.goBack();
  void pause(SECOND_TAP);
}
