import { useState } from 'react';
import { Keyboard } from 'react-native';
import { dispatch } from '@/state';
import { useAppSelector } from '@/state/hooks';
import { setActiveInputList } from '@/state/setters';

/** Gives an open list time to close before another one opens. */
const OPENING = 30;

/** Open state of a drop-down. Only one is open in the whole app; focusing a text field closes it too. */
export function useExclusiveDropdown(onSelect?: (isOpen: boolean) => void, onPress?: () => void) {
  const [isOpen, setOpen] = useState(false);
  const isAnyOpen = useAppSelector((state) => state.componentCtx.activeInputList);
  if (isOpen && !isAnyOpen) setOpen(false);

  function set(next: boolean) {
    dispatch(setActiveInputList(next));
    setOpen(next);
    onSelect?.(next);
  }

  function toggle() {
    Keyboard.dismiss();
    dispatch(setActiveInputList(false));
    if (onPress) return onPress();
    if (isOpen) return set(false);
    setTimeout(() => set(true), OPENING);
  }

  return { isOpen: isOpen && isAnyOpen, toggle, close: () => set(false) };
}
