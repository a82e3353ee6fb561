import { Modal } from 'react-native';
import type { DialogHostProps } from './dialogHostProps';
import { GestureRoot } from './GestureRoot';

/** The window over the app in which a dialog is drawn; it hears the back key. */
export function DialogHost({ onBack, children }: DialogHostProps) {
  return (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {/* Gestures of the app's own window end at this one. */}
      <GestureRoot>{children}</GestureRoot>
    </Modal>
  );
}
