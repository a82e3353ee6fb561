import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isVisible: boolean; onClose: () => void; handleDeleteProduct: () => void };

/** Confirms removing delivery prices; the products themselves stay. */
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
