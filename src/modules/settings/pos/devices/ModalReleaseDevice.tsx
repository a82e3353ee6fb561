import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isVisible: boolean; onClose: () => void; onConfirm: () => void };

export const ModalReleaseDevice = (props: Props) => (
  <ModalConfirmCancel
    {...props}
    delay={350}
    btnNoText={language.cancel}
    btnYesText={language.yesRelease}
    title={language.confirm_release_device}
    text={language.confirm_release_device_desc}
  />
);
