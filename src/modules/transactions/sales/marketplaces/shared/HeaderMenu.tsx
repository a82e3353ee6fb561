/*
 * Puts a sync button in the screen's header and ties it to a modal list of options. HeaderMenu
 * owns the open state: the button toggles it, and closing the modal or choosing an option clears
 * it. The button is drawn by the navigator through route params, outside this component's own
 * output.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, ModalOptions, Touch, type SheetOption } from '@/components/SharedComponents';
import { GRAY_DARK, WHITE, WHITE1 } from '@/theme';
import { useHeaderRight } from './useHeaderRight';

type ButtonProps = { visibleSync: boolean; onPress: (visibleSync: boolean) => void };

/**
 * Keeps no state of its own. `onPress` receives the next state, not the current one, so a state
 * setter can be passed as it is.
 */
export const SyncOptions = ({ visibleSync, onPress }: ButtonProps) => (
  <Touch
    label="marketplaces.options"
    aria-expanded={visibleSync}
    onPress={() => onPress(!visibleSync)}
    style={[styles.button, { backgroundColor: visibleSync ? WHITE1 : WHITE }]}
  >
    <Icon name="sync" source="mci" size={24} container={styles.turned} />
    <Icon
      name={visibleSync ? 'caret-up' : 'caret-down'}
      source="fa5"
      size={16}
      color={GRAY_DARK}
      container={styles.caret}
    />
  </Touch>
);

export const menuEntry = (option: string, icon: string, handler: () => void): SheetOption => ({
  option,
  icon: { name: icon },
  handler,
});

/** A header button with a menu, which closes before an option's handler runs. */
export function HeaderMenu({ options }: { options: SheetOption[] }) {
  const [isOpen, setOpen] = useState(false);
  // `isOpen` is the key that redraws the header. Without it the button would keep the first
  // render's value, so its caret would not turn and a second press would ask to open again.
  useHeaderRight(() => <SyncOptions visibleSync={isOpen} onPress={setOpen} />, isOpen);
  return (
    <ModalOptions
      fitsContent
      isVisible={isOpen}
      onClose={() => setOpen(false)}
      options={options.map(({ handler, ...option }) => ({
        ...option,
        handler: () => {
          setOpen(false);
          handler?.();
        },
      }))}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: 40, flexDirection: 'row', alignItems: 'center', paddingRight: 8, borderRadius: 8 },
  turned: { width: 36, transform: [{ rotate: '90deg' }] },
  caret: { width: 16 },
});
