import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ModalImagePicker, Touch } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';

type Props = {
  /** Accessibility label. */
  label: string;
  onPick: (photo: PickedPhoto) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A pressable picture or placeholder that opens the photo picker. */
export function PhotoPick({ label, onPick, style, children }: Props) {
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <Touch aria-label={label} onPress={() => setPicking(true)} style={style}>
        {children}
      </Touch>
      <ModalImagePicker
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={onPick}
      />
    </>
  );
}
