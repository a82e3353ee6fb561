import type { ReactNode } from 'react';
import { InputShield } from './InputShield';
import { ModalLoadingLayer } from './ModalLoading';
import { PortalHost } from './PortalHost';
import { TapShield, TapWatch } from './TapShield';
import { ToastLayer } from './Toasts';

/** From the bottom up: the app, its dialogs and drop-down lists, the busy overlay, the toast. */
export const Overlays = ({ children }: { children: ReactNode }) => (
  <TapWatch>
    <PortalHost>{children}</PortalHost>
    <TapShield />
    <InputShield />
    <ModalLoadingLayer />
    <ToastLayer />
  </TapWatch>
);
