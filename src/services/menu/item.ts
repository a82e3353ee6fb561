import type { ReactNode } from 'react';
import type { TextKey } from '@/languages';
import type { NavigatorName } from '../NavigationService';

/** An entry of the side menu. */
export type SidebarMenuItem = {
  /** The dictionary key of its label. */
  name: TextKey;
  /** The module of its screen; the first one, where the right to any of several opens it. */
  module?: string;
  icon?: string;
  source?: string;
  stack?: NavigatorName;
  route?: string;
  menus?: SidebarMenuItem[];
  /** 0 for an entry that missing rights take away, 1 for one that never shows. */
  disabled?: boolean | 0 | 1;
  /** Belongs to the till; an online shop without one does without it. */
  pos_required?: boolean;
  permitted?: { id: string }[];
  exclude?: { id: string }[];
  new?: boolean;
  badge_notif?: boolean;
  /** Shows the app's version and can't be pressed. */
  version?: boolean;
  customAction?: () => void;
  customIcon?: (isCurrent: boolean) => ReactNode;
};
