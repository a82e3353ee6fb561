import type { ReactNode } from 'react';
import { InputShield } from './InputShield';
import { ModalLoadingLayer } from './ModalLoading';
import { PortalHost } from './PortalHost';
import { ToastLayer } from './Toasts';

/** From the bottom up: the app, its dialogs and drop-down lists, the busy overlay, the toast. */
export const Overlays = ({ children }: { children: ReactNode }) => (
  <>
    <PortalHost>{children}</PortalHost>
    <InputShield />
    <ModalLoadingLayer />
    <ToastLayer />
  </>
);
