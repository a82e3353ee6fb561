import type { ReactNode } from 'react';
import type { TextKey } from '@/languages';
import type { NavigatorName } from '../NavigationService';

export type SidebarMenuItem = {
  /** Translation key of the label. */
  name: TextKey;
  /** The rights module of its screen; the first one, if any of several opens it. */
  module?: string;
  icon?: string;
  source?: string;
  stack?: NavigatorName;
  route?: string;
  menus?: SidebarMenuItem[];
  /** 0: hidden when the right is missing. 1: always hidden. */
  disabled?: boolean | 0 | 1;
  /** A POS feature, hidden in online-only stores. */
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
