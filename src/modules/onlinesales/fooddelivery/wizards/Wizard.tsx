import { useState, type ReactNode } from 'react';
import { Foot, Page, SaveButton, SideButton, StepBar, useSingleFlight } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';

export type WizardStep = {
  title: string;
  content: ReactNode;
  /** The validation message, while the step is incomplete. */
  missing?: string;
  /** Saves the step; the wizard advances only if it returns true. */
  onNext?: () => Promise<boolean> | boolean;
  /** Earlier steps are already saved, so there is no back button. */
  hidesBack?: boolean;
};

type Props = {
  steps: WizardStep[];
  /** Label of the last step's button. */
  lastTitle: string;
  isSaving?: boolean;
};

const BRIEFLY = 3000;

/** Each step must be complete before the next one opens. */
export function Wizard({ steps, lastTitle, isSaving = false }: Props) {
  const [at, setAt] = useState(0);
  const { content, missing, onNext, hidesBack } = steps[at]!;
  const isLast = at === steps.length - 1;

  const [next, isBusy] = useSingleFlight(async () => {
    if (missing) return toast.error(missing, BRIEFLY);
    const goesOn = !onNext || (await onNext());
    if (goesOn && !isLast) setAt(at + 1);
  });

  return (
    <Page
      // Resets the scroll position.
      key={at}
      isSaving={isBusy || isSaving}
      foot={
        <Foot>
          {at > 0 && !hidesBack && (
            <SideButton
              title={language.back}
              // The answer leads to the next step.
              disabled={isBusy}
              onPress={() => setAt(at - 1)}
              containerStyle={half}
            />
          )}
          <SaveButton
            title={isLast ? lastTitle : language.modGlobal.next}
            disabled={isBusy || isSaving}
            onPress={next}
            containerStyle={half}
          />
        </Foot>
      }
    >
      <StepBar titles={steps.map(({ title }) => title)} current={at} onBack={hidesBack ? undefined : setAt} />
      {content}
    </Page>
  );
}

const half = { flex: 1, height: 44 };
