import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isVisible: boolean; onStay: () => void; onLeave: () => void };

/** Confirms discarding unsaved changes. */
export function ModalConfirmOut({ isVisible, onStay, onLeave }: Props) {
  const { back, subtitleAlertChange, titleAlertChange, yesExit } = language.modMobileStore;
  return (
    <ModalConfirmCancel
      isVisible={isVisible}
      onClose={onStay}
      onConfirm={onLeave}
      btnNoText={back}
      btnYesText={yesExit}
      title={titleAlertChange}
      text={subtitleAlertChange}
    />
  );
}
