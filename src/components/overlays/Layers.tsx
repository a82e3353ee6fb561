import { useTopmost } from '../hooks/useTopmost';
import { InputShield } from './InputShield';
import { ModalLoadingLayer } from './ModalLoading';
import { ToastLayer } from './Toasts';

/** What lies over everything. The uppermost window draws it, since a dialog covers the app's own. */
export const Layers = ({ isTopmost }: { isTopmost: boolean }) =>
  isTopmost && (
    <>
      <InputShield />
      <ModalLoadingLayer />
      <ToastLayer />
    </>
  );

/** The same for the app's own window. */
export function AppLayers() {
  return <Layers isTopmost={useTopmost()} />;
}
