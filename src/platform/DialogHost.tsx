import type { ReactNode } from 'react';
import { Modal } from 'react-native';

type Props = { onBack: () => void; children: ReactNode };

/** The window over the app in which a dialog is drawn; it hears the back key. */
export function DialogHost({ onBack, children }: Props) {
  return (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
