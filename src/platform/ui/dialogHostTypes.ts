import type { ReactNode } from 'react';

export type DialogHostProps = {
  /** False while it fades out. */
  isOpen: boolean;
  isTopmost: boolean;
  /** The screen reader's gesture for going back. */
  onEscape: () => void;
  children: ReactNode;
};
