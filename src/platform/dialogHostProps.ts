import type { ReactNode } from 'react';

export type DialogHostProps = {
  /** False while it fades out. */
  isOpen: boolean;
  isTopmost: boolean;
  onBack: () => void;
  children: ReactNode;
};
