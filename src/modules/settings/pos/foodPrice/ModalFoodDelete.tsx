import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { service: string; isVisible: boolean; onClose: () => void; handleDeleteProduct: () => void };

/** Confirms removing delivery prices; the products themselves stay. */
export const ModalFoodDelete = ({ service, isVisible, onClose, handleDeleteProduct }: Props) => (
  <ModalConfirmCancel
    isVisible={isVisible}
    onClose={onClose}
    onConfirm={handleDeleteProduct}
    text={language.foodPrice.removeQuestion.join(service)}
    btnNoText={language.modGlobal.cancel}
    btnYesText={language.modGlobal.yesDeleteIt}
  />
);
