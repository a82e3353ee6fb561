import { useState, type ReactNode } from 'react';
import { Foot, Page, SaveButton, SideButton, StepBar, useSingleFlight } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';

export type Step = {
  title: string;
  content: ReactNode;
  /** Says what is still to be done here. */
  missing?: string;
  /** Saves what the next step builds on; the wizard goes on only where it says so. */
  onNext?: () => Promise<boolean> | boolean;
  /** What came before is stored and can't be gone back to. */
  isFirm?: boolean;
};

type Props = {
  steps: Step[];
  /** What the button of the last step does. */
  lastTitle: string;
};

const BRIEFLY = 3000;

/** A form in steps: each is complete before the next one opens. */
export function Wizard({ steps, lastTitle }: Props) {
  const [at, setAt] = useState(0);
  const { content, missing, onNext, isFirm } = steps[at]!;
  const isLast = at === steps.length - 1;

  const [next, isBusy] = useSingleFlight(async () => {
    if (missing) return toast.error(missing, BRIEFLY);
    const goesOn = !onNext || (await onNext());
    if (goesOn && !isLast) setAt(at + 1);
  });

  return (
    <Page
      // Each step begins at its top.
      key={at}
      foot={
        <Foot>
          {at > 0 && !isFirm && (
            <SideButton title={language.back} onPress={() => setAt(at - 1)} containerStyle={half} />
          )}
          <SaveButton
            title={isLast ? lastTitle : language.modGlobal.next}
            disabled={isBusy}
            onPress={next}
            containerStyle={half}
          />
        </Foot>
      }
    >
      <StepBar titles={steps.map(({ title }) => title)} current={at} onBack={isFirm ? undefined : setAt} />
      {content}
    </Page>
  );
}

const half = { flex: 1, height: 44 };
