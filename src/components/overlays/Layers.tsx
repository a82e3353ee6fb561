import { ModalLoadingLayer } from './ModalLoading';
import { ToastLayer } from './Toasts';

/** What lies over everything. Each dialog draws it too, since a dialog covers the app's own. */
export function Layers() {
  return (
    <>
      <ModalLoadingLayer />
      <ToastLayer />
    </>
  );
}
