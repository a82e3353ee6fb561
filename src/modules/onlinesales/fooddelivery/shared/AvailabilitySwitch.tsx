import { useState, type ComponentProps } from 'react';
import { ModalConfirmCancel, SwitchLabel, useSavedSettings } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { toFlag } from '@/utils';

type Props = ComponentProps<typeof SwitchLabel> & {
  /** Asked before something is switched off. */
  question: string;
  onSwitch: (on: boolean) => void;
};

export function AskingSwitch({ question, onSwitch, ...look }: Props) {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <SwitchLabel {...look} onSwitch={(on) => (on ? onSwitch(true) : setAsking(true))} />
      <ModalConfirmCancel
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={500}
        onConfirm={() => onSwitch(false)}
        text={question}
        btnNoText={language.modGlobal.cancel}
        btnYesText={language.modGlobal.yesContinue}
      />
    </>
  );
}

type Available = { is_available: Flag };

type SavedProps = Omit<Props, 'value' | 'onSwitch'> & {
  of: Available;
  save: (change: Available) => Promise<{ status: boolean }>;
};

/** Saves at once. In a list that recycles its rows, give it the record's id as its `key`. */
export function AvailabilitySwitch({ of, save, ...look }: SavedProps) {
  const { flag } = useSavedSettings<Available>(of, ({ is_available }) =>
    save({ is_available: toFlag(is_available) }),
  );
  return <AskingSwitch {...look} {...flag('is_available')} disabled={look.disabled} />;
}
