import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isVisible: boolean; onClose: () => void; handleDeleteProduct: () => void };

/** Asks before products get their normal price back at a delivery service. */
export const ModalFoodDelete = ({ isVisible, onClose, handleDeleteProduct }: Props) => (
  <ModalConfirmCancel
    isVisible={isVisible}
    onClose={onClose}
    onConfirm={handleDeleteProduct}
    text={language.modGlobal.prodDeleteConfirm}
    btnNoText={language.modGlobal.cancel}
    btnYesText={language.modGlobal.yesDeleteIt}
  />
);
