import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { GestureRoot } from './GestureRoot';

type Props = { onBack: () => void; children: ReactNode };

/** The window over the app in which a dialog is drawn; it hears the back key. */
export function DialogHost({ onBack, children }: Props) {
  return (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {/* Gestures of the app's own window end at this one. */}
      <GestureRoot>{children}</GestureRoot>
    </Modal>
  );
}
