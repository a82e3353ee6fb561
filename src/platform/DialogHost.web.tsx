import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Modal } from 'react-native';
import { onBackKey } from './backKey';

type Props = { onBack: () => void; children: ReactNode };

/** The layer over the page in which a dialog is drawn; it hears the back key. */
export function DialogHost({ onBack, children }: Props) {
  const back = useEffectEvent(onBack);
  useEffect(
    () =>
      onBackKey(() => {
        back();
        return true;
      }),
    [],
  );
  return (
    <Modal visible transparent>
      {children}
    </Modal>
  );
}
